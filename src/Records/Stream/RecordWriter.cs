/*
 * Writes an object and what hangs on it as the stream that RecordMap and RecordReader read. Write
 * puts down the header and hands the root to its shape, which gets this writer to put its records
 * into. Arrays only leave a reference in place and wait in a queue until the root is complete,
 * because the reader accepts them nowhere but outside of objects. One counter numbers objects,
 * texts and arrays alike.
 */
namespace Velmora.Records;

/// <summary>Writes objects record by record: each once, and its class with the first of its kind.</summary>
internal sealed class RecordWriter
{
    private const int Library = 1, Root = 2;

    /// <summary>
    /// Compares by identity, so two objects that count as equal stay two in the stream.
    /// </summary>
    private readonly Dictionary<object, int> _objects = new(ReferenceEqualityComparer.Instance);
    /// <summary>
    /// For each class the number of its first object, which carries the layout for all later ones.
    /// </summary>
    private readonly Dictionary<ClassShape, int> _classes = [];
    private readonly Queue<(int Id, ArrayShape Shape, Array Values)> _arrays = [];
    /// <summary>
    /// The header names Root before anything is written, so the root object must be the first to
    /// take a number.
    /// </summary>
    private int _nextId = Root;

    private RecordWriter(Stream to) => Output = new BinaryWriter(to);

    public BinaryWriter Output { get; }

    public static void Write(Stream to, ClassShape shape, object root)
    {
        var writer = new RecordWriter(to);
        writer.WriteHeader();
        shape.Write(writer, root);
        while (writer._arrays.TryDequeue(out var array)) writer.WriteArray(array.Id, array.Shape, array.Values);
        // Comes only after the queue has run dry, as the elements of one array may have queued
        // further arrays.
        writer.Output.Write((byte)RecordTag.End);
    }

    public void WriteNull() => Output.Write((byte)RecordTag.Null);

    /// <summary>
    /// A text takes a number but is not remembered, so the same text is written in full again.
    /// </summary>
    public void WriteText(string text)
    {
        Begin(RecordTag.Text, _nextId++);
        Output.Write(text);
    }

    /// <summary>Writes all but the members. False for an object that the stream holds already: then a reference is all it takes.</summary>
    public bool BeginClass(ClassShape shape, object value)
    {
        // A structure arrives in a box, whose identity says nothing, so it is written in place
        // each time.
        if (!shape.Type.IsValueType && !IsNew(value)) return false;
        int id = _nextId++;
        // If objects 2 and 5 are the first two of a class, 2 brings the layout and 5 writes only
        // KnownClass, 5, 2.
        if (!_classes.TryAdd(shape, id))
        {
            Begin(RecordTag.KnownClass, id);
            Output.Write(_classes[shape]);
            return true;
        }
        Begin(shape.OfSystem ? RecordTag.SystemClass : RecordTag.Class, id);
        Output.Write(shape.WrittenName);
        Output.Write(shape.Members.Length);
        // Three passes, as RecordMap.ReadLayout expects all names, then all kinds, then what the
        // kinds need besides.
        foreach (var (name, _) in shape.Members) Output.Write(name);
        foreach (var (_, member) in shape.Members) Output.Write((byte)member.Kind);
        foreach (var (_, member) in shape.Members) member.WriteKind(this);
        if (!shape.OfSystem) Output.Write(Library);
        return true;
    }

    /// <summary>Refers to an array that follows once everything around the reference is written.</summary>
    public void WriteLater(ArrayShape shape, Array values)
    {
        if (!IsNew(values)) return;
        // Queue and reference must bear the number that IsNew has just entered, so the counter
        // moves on only with the reference.
        _arrays.Enqueue((_nextId, shape, values));
        Begin(RecordTag.Reference, _nextId++);
    }

    public void WriteClassName(Shape shape)
    {
        Output.Write(shape.WrittenName);
        if (!shape.OfSystem) Output.Write(Library);
    }

    private void WriteHeader()
    {
        Begin(RecordTag.Header, Root);
        foreach (int part in (ReadOnlySpan<int>)[-1, 1, 0]) Output.Write(part);
        Begin(RecordTag.Library, Library);
        Output.Write(ClassName.Library);
    }

    /// <summary>Gives the next number to an object, or refers to the number that it has.</summary>
    private bool IsNew(object value)
    {
        // Enters the next number without using it up; after true the caller must take it before
        // anything else does.
        if (_objects.TryAdd(value, _nextId)) return true;
        Begin(RecordTag.Reference, _objects[value]);
        return false;
    }

    private void WriteArray(int id, ArrayShape shape, Array values)
    {
        switch (shape.Element)
        {
            // Bare values follow as one block without tags, so this case returns before the loop
            // over the elements.
            case ValueShape element:
                Begin(RecordTag.ValueArray, id);
                Output.Write(values.Length);
                Output.Write(element.Code);
                element.WriteArray(Output, values);
                return;
            case TextShape:
                Begin(RecordTag.TextArray, id);
                Output.Write(values.Length);
                break;
            default:
                Begin(RecordTag.Array, id);
                // RecordMap.ReadArray refuses an array unless this 0 and 1 stand ahead of its
                // length.
                Output.Write((byte)0);
                Output.Write(1);
                Output.Write(values.Length);
                Output.Write((byte)shape.Element.Kind);
                shape.Element.WriteKind(this);
                break;
        }
        foreach (object? value in values) shape.Element.Write(this, value);
    }

    private void Begin(RecordTag tag, int number)
    {
        Output.Write((byte)tag);
        Output.Write(number);
    }
}
