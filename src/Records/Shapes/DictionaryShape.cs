using System.Collections;

namespace Velmora.Records;

/// <summary>A dictionary, stored as an array of pairs.</summary>
internal sealed class DictionaryShape(Type type, ClassName name) : ClassShape(type, name)
{
    private readonly Type _pair = typeof(KeyValuePair<,>).MakeGenericType(type.GenericTypeArguments);

    protected override void WriteMembers(RecordWriter writer, object value)
    {
        var map = (ICollection)value;
        var pairs = Array.CreateInstance(_pair, map.Count);
        map.CopyTo(pairs, 0);
        WriteAll(writer, 0, Members[1].Shape, map.Count, pairs);
    }

    /// <summary>An empty dictionary may lack its pairs. Its way of comparing keys is always the usual one.</summary>
    public override object Make(RecordReader reader, RecordLayout layout) =>
        Activator.CreateInstance(Type, ReadMembers(reader, layout)[3] ?? Array.CreateInstance(_pair, 0))!;
}
