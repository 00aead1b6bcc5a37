using System.Buffers.Binary;
using System.Text;

namespace Velmora.Game;

/// <summary>Save files one after another: the length of the name in a byte, the name, the size in four bytes, and the content.</summary>
internal static class PackedFiles
{
    public const int LongestName = byte.MaxValue;

    /// <summary>Bytes before a content at most; a letter may take three.</summary>
    public const int LongestHead = 1 + 3 * LongestName + sizeof(int);

    /// <summary>Writes what stands before a content, and tells how many bytes that is.</summary>
    public static int WriteHead(Span<byte> head, string name, int size)
    {
        head[0] = (byte)name.Length;
        int nameEnd = 1 + Encoding.UTF8.GetBytes(name, head[1..]);
        BinaryPrimitives.WriteInt32LittleEndian(head[nameEnd..], size);
        return nameEnd + sizeof(int);
    }

    /// <summary>All files that are whole, and the bytes that they take. Whatever is no plain name of a save file is stepped over.</summary>
    public static (List<(string Name, ReadOnlyMemory<byte> Content)> Files, int Length, bool IsCutShort) Read(ReadOnlyMemory<byte> packed)
    {
        var files = new List<(string, ReadOnlyMemory<byte>)>();
        var rest = packed;
        while (!rest.IsEmpty && rest.Span[0] is > 0 and var nameLength)
        {
            int head = 1 + nameLength + sizeof(int);
            int size = rest.Length < head ? -1 : BinaryPrimitives.ReadInt32LittleEndian(rest.Span[(1 + nameLength)..]);
            if (size < 0 || size > rest.Length - head) return (files, packed.Length - rest.Length, true);
            string name = Encoding.UTF8.GetString(rest.Span.Slice(1, nameLength));
            if (SaveSystem.IsSaveFile(name) && name.AsSpan().IndexOfAny("/\\:\0") < 0) files.Add((name, rest.Slice(head, size)));
            rest = rest[(head + size)..];
        }
        return (files, packed.Length - rest.Length, false);
    }
}
