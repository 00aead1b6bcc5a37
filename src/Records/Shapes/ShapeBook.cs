/*
 * Finds or makes the shape of a type on demand and keeps it for the next request. Of is the way in
 * and holds the lock; Find looks among bare values and kept shapes, and Make picks the builder for
 * a new one. The builders call Find again for elements, arguments and members, so one request can
 * fill the book with a whole graph of types. A type that is neither built in nor listed ends in an
 * exception.
 */
namespace Velmora.Records;

/// <summary>Knows how every type is stored that may be stored at all: the listed ones, and the few of the platform that hold them.</summary>
internal sealed class ShapeBook
{
    private readonly Dictionary<Type, StoredType> _listed;
    private readonly Dictionary<Type, Shape> _shapes = [];

    /// <summary>
    /// Dictionaries are stored as arrays of pairs, so the pair type is added here; a caller that
    /// lists it too gets an exception for the double key. Two types under one name are refused as
    /// well.
    /// </summary>
    public ShapeBook(IEnumerable<StoredType> types)
    {
        var pair = StoredType.Of(typeof(KeyValuePair<,>), "System.Collections.Generic.KeyValuePair", "key value");
        _listed = types.Append(pair).ToDictionary(type => type.Type);
        if (_listed.Values.CountBy(type => type.Name).FirstOrDefault(name => name.Value > 1).Key is { } twice)
            throw new InvalidOperationException($"{twice} is in the list of stored types more than once.");
    }

    public Shape Of(Type type)
    {
        lock (_shapes)
            try
            {
                return Find(type);
            }
            catch
            {
                // A shape that was left half made must not be used.
                _shapes.Clear();
                throw;
            }
    }

    /// <summary>
    /// Bare values come from a fixed table and are never kept in the book.
    /// </summary>
    private Shape Find(Type type) => ValueShape.Of(type) ?? (_shapes.TryGetValue(type, out var shape) ? shape : Make(type));

    private Shape Make(Type type)
    {
        if (type == typeof(string)) return _shapes[type] = new TextShape();
        if (type.IsArray) return _shapes[type] = new ArrayShape(type, Find(type.GetElementType()!));
        // For a nullable structure this keeps the structure's own shape under a second key, so
        // that shape's Type is not the nullable type.
        if (Nullable.GetUnderlyingType(type) is { } inner) return _shapes[type] = MakeOptional(type, Find(inner));

        // Generic types are listed by their open definition, so one entry serves every choice of
        // arguments.
        var definition = type.IsGenericType ? type.GetGenericTypeDefinition() : type;
        if (definition == typeof(List<>)) return MakeList(type);
        if (definition == typeof(Dictionary<,>)) return MakeDictionary(type);
        if (_listed.TryGetValue(definition, out var stored)) return MakeRecord(type, stored);
        throw new InvalidOperationException($"{type} is not in the list of stored types.");
    }

    /// <summary>A record may always be missing in a stream; only bare values need a form of their own for it.</summary>
    private Shape MakeOptional(Type type, Shape inner) =>
        inner is ValueShape value ? new OptionalShape(type, NameOf("System.Nullable", type), value) : inner;

    private ListShape MakeList(Type type)
    {
        var list = Keep(new ListShape(type, NameOf("System.Collections.Generic.List", type)));
        var items = type.GenericTypeArguments[0].MakeArrayType();
        // ListShape writes and reads these members by position, so their order must match it.
        list.Members = [("_items", Find(items)), ("_size", Find(typeof(int))), ("_version", Find(typeof(int)))];
        return list;
    }

    private DictionaryShape MakeDictionary(Type type)
    {
        var key = type.GenericTypeArguments[0];
        var comparer = typeof(EqualityComparer<>).MakeGenericType(key);
        string comparerName = key.IsEnum ? "System.Collections.Generic.EnumEqualityComparer" : "System.Collections.Generic.GenericEqualityComparer";
        var pairs = typeof(KeyValuePair<,>).MakeGenericType(type.GenericTypeArguments).MakeArrayType();

        var dictionary = Keep(new DictionaryShape(type, NameOf("System.Collections.Generic.Dictionary", type)));
        // DictionaryShape writes these four by position and takes the pairs from index 3.
        dictionary.Members =
        [
            ("Version", Find(typeof(int))),
            ("Comparer", new ComparerShape(NameOf(comparerName, comparer))),
            ("HashSize", Find(typeof(int))),
            ("KeyValuePairs", Find(pairs)),
        ];
        return dictionary;
    }

    private RecordShape MakeRecord(Type type, StoredType stored)
    {
        var fields = stored.FieldsOf(type);
        var record = Keep(new RecordShape(type, NameOf(stored.Name, type), [.. fields.Select(member => member.Field)]));
        // A class with a field of its own type finds the shape kept one line above; without that,
        // Find would never come to an end.
        record.Members = [.. fields.Select(member => (member.Name, Find(member.Field.FieldType)))];
        return record;
    }

    /// <summary>Before its members are known, since they may lead back to it.</summary>
    private T Keep<T>(T shape) where T : Shape
    {
        _shapes[shape.Type] = shape;
        return shape;
    }

    /// <summary>
    /// The arguments' shapes are needed for the name, so they are found before the shape itself is
    /// kept. Dictionary&lt;int, string&gt; becomes
    /// "System.Collections.Generic.Dictionary`2[System.Int32,System.String]".
    /// </summary>
    private ClassName NameOf(string name, Type type) =>
        ClassName.Of(name, type.Assembly == typeof(object).Assembly, [.. type.GenericTypeArguments.Select(Find)]);
}
