/*
 * Puts a 44-byte header for 16-bit PCM before the samples, whose bytes go out just as they lie in
 * memory.
 */
using System.Runtime.InteropServices;
using Velmora.Engine;

namespace Velmora.Bench;

/// <summary>Writes a take as a wave file, to be heard outside the game.</summary>
public static class WaveFile
{
    public static void Save(SoundTake take, string path)
    {
        int frame = 2 * take.Channels, bytes = take.Samples.Length * 2;
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        // Counts what follows this field: the header without its first 8 bytes, and the samples.
        file.Write(36 + bytes);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)take.Channels);
        file.Write(SoundTake.Rate);
        file.Write(SoundTake.Rate * frame);
        file.Write((short)frame);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(bytes);
        file.Write(MemoryMarshal.AsBytes(take.Samples.AsSpan()));
    }
}
