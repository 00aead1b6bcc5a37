/*
 * Stores one-dimensional arrays as records that their owners refer to. Write only queues the array
 * with the writer; Read takes the length from the stream, then either reads bare values in one go
 * or asks the element's shape for one element after another.
 */
using System.Runtime.CompilerServices;

namespace Velmora.Records;

internal sealed class ArrayShape(Type type, Shape element) : Shape(type)
{
    public override string Name => element.Name + "[]";

    public override string WrittenName => element.WrittenName + "[]";

    public override MemberKind Kind => element.Kind switch
    {
        MemberKind.Value => MemberKind.ValueArray,
        MemberKind.Text => MemberKind.TextArray,
        var kind => kind,
    };

    public Shape Element => element;

    public override void WriteKind(RecordWriter writer)
    {
        if (element is ValueShape) element.WriteKind(writer);
        else if (element is not TextShape) writer.WriteClassName(this);
    }

    /// <summary>Arrays never stand inside a class: it refers to them, and they follow it.</summary>
    public override void Write(RecordWriter writer, object? value)
    {
        if (value is null) writer.WriteNull();
        else writer.WriteLater(this, (Array)value);
    }

    [MethodImpl(Often.AtStart)]
    protected override object Read(RecordReader reader, RecordTag tag)
    {
        // This number is not used here, but it must be consumed to reach the length.
        reader.Input.ReadInt32();
        var (length, values) = reader.Map.ReadArray(tag);
        // Both sides are null when the elements are not bare values, so one comparison covers both
        // forms.
        if (values != element as ValueShape) throw Unexpected(tag);
        if (values is not null) return values.ReadArray(reader.Input, length);

        var array = Array.CreateInstance(Type.GetElementType()!, length);
        // A run of nulls only moves the index on, as a new array already holds defaults: in a
        // length of 5, one element and a run of 4 end the loop.
        for (int i = 0; i < length;)
            if (reader.Map.ReadNulls() is > 0 and var nulls) i += nulls;
            else array.SetValue(element.Read(reader), i++);
        return array;
    }
}
