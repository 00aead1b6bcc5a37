using System.Buffers.Binary;
using System.Text;

namespace Velmora.Game;

/// <summary>Save files one after another: the length of the name in a byte, the name, the size in four bytes, and the content.</summary>
internal static class PackedFiles
{
    public const int LongestName = byte.MaxValue;

    public static void Write(Stream to, IEnumerable<(string Name, ReadOnlyMemory<byte> Content)> files)
    {
        Span<byte> size = stackalloc byte[sizeof(int)];
        foreach (var (name, content) in files)
        {
            BinaryPrimitives.WriteInt32LittleEndian(size, content.Length);
            to.WriteByte((byte)name.Length);
            to.Write(Encoding.UTF8.GetBytes(name));
            to.Write(size);
            to.Write(content.Span);
        }
    }

    /// <summary>All files that are whole. Whatever is no plain name of a save file is stepped over.</summary>
    public static (List<(string Name, ReadOnlyMemory<byte> Content)> Files, bool IsCutShort) Read(ReadOnlyMemory<byte> packed)
    {
        var files = new List<(string, ReadOnlyMemory<byte>)>();
        var rest = packed;
        while (!rest.IsEmpty && rest.Span[0] is > 0 and var nameLength)
        {
            int head = 1 + nameLength + sizeof(int);
            int size = rest.Length < head ? -1 : BinaryPrimitives.ReadInt32LittleEndian(rest.Span[(1 + nameLength)..]);
            if (size < 0 || size > rest.Length - head) return (files, true);
            string name = Encoding.UTF8.GetString(rest.Span.Slice(1, nameLength));
            if (SaveSystem.IsSaveFile(name) && name.AsSpan().IndexOfAny("/\\:\0") < 0) files.Add((name, rest.Slice(head, size)));
            rest = rest[(head + size)..];
        }
        return (files, false);
    }
}
