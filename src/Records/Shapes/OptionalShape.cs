/*
 * Stores a nullable bare value either as null or as a tag, the code of its type and its bytes; the
 * base Read deals with null before the Read here is called.
 */
namespace Velmora.Records;

/// <summary>A number, flag or date that may be unset.</summary>
internal sealed class OptionalShape(Type type, ClassName name, ValueShape inner) : Shape(type)
{
    public override string Name => name.Plain;

    public override string WrittenName => name.Written;

    public override MemberKind Kind => MemberKind.SystemClass;

    public override void WriteKind(RecordWriter writer) => writer.Output.Write(WrittenName);

    public override void Write(RecordWriter writer, object? value)
    {
        if (value is null)
        {
            writer.WriteNull();
            return;
        }
        writer.Output.Write((byte)RecordTag.Value);
        writer.Output.Write(inner.Code);
        inner.Write(writer, value);
    }

    /// <summary>
    /// The code is read only after the tag has matched, and a value of another type is refused, not
    /// converted.
    /// </summary>
    protected override object? Read(RecordReader reader, RecordTag tag) =>
        tag == RecordTag.Value && reader.Input.ReadByte() == inner.Code ? inner.Read(reader) : throw Unexpected(tag);
}
