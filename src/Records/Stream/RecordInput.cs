using System.Buffers.Binary;
using System.Text;

namespace Velmora.Records;

/// <summary>A place in the bytes of a stream, all of which are in memory. Reading beyond them fails.</summary>
internal sealed class RecordInput(byte[] content)
{
    public int At { get; set; }

    public byte ReadByte() => content[At++];

    public RecordTag ReadTag() => (RecordTag)content[At++];

    public RecordTag PeekTag() => (RecordTag)content[At];

    public int ReadInt32() => BinaryPrimitives.ReadInt32LittleEndian(Take(sizeof(int)));

    public long ReadInt64() => BinaryPrimitives.ReadInt64LittleEndian(Take(sizeof(long)));

    public string ReadText() => Encoding.UTF8.GetString(Take(ReadLength()));

    public ReadOnlySpan<byte> Take(int length)
    {
        var taken = content.AsSpan(At, length);
        At += length;
        return taken;
    }

    /// <summary>Seven bits a byte; the eighth says that more follow.</summary>
    public int ReadLength()
    {
        int length = 0;
        for (int shift = 0; shift < 32; shift += 7)
        {
            byte part = ReadByte();
            length |= (part & 0x7F) << shift;
            if (part < 0x80) return length;
        }
        throw new InvalidDataException("a length without end");
    }

    /// <summary>A number of things that the rest of the stream can hold.</summary>
    public int ReadCount(int spare = 0)
    {
        int count = ReadInt32(), left = content.Length - At;
        return count >= 0 && count <= left + spare ? count : throw new InvalidDataException($"{count} things in {left} bytes");
    }
}
