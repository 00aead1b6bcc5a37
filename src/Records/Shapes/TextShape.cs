/*
 * Stores strings as records with a tag of their own, while the base Read resolves nulls and
 * references.
 */
using System.Runtime.CompilerServices;

namespace Velmora.Records;

internal sealed class TextShape() : Shape(typeof(string))
{
    public override MemberKind Kind => MemberKind.Text;

    public override void Write(RecordWriter writer, object? value)
    {
        if (value is null) writer.WriteNull();
        else writer.WriteText((string)value);
    }

    [MethodImpl(Often.AtStart)]
    protected override object Read(RecordReader reader, RecordTag tag)
    {
        if (tag != RecordTag.Text) throw Unexpected(tag);
        // Not used here, but it stands before the text and must be consumed.
        reader.Input.ReadInt32();
        return reader.Input.ReadText();
    }
}
