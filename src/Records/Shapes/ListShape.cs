/*
 * Stores a list as its items, its count and a zero, and fills a new list from the first two.
 */
using System.Collections;

namespace Velmora.Records;

/// <summary>A growable list, stored as an array that may be longer than the list.</summary>
internal sealed class ListShape(Type type, ClassName name) : ClassShape(type, name)
{
    protected override void WriteMembers(RecordWriter writer, object value)
    {
        var list = (ICollection)value;
        var items = Array.CreateInstance(Type.GenericTypeArguments[0], list.Count);
        list.CopyTo(items, 0);
        WriteAll(writer, items, list.Count, 0);
    }

    public override object Make(RecordReader reader, RecordLayout layout)
    {
        var list = (IList)Activator.CreateInstance(Type)!;
        // If the items are missing or null, the list stays empty. A size beyond the array makes
        // GetValue throw, which RecordFormat reports as damaged content.
        if (ReadMembers(reader, layout) is [Array items, int size, ..])
            for (int i = 0; i < size; i++) list.Add(items.GetValue(i));
        return list;
    }
}
