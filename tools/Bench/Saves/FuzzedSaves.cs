/*
 * Damages good samples at random and hands them to the code that reads records, packs and
 * settings. Run takes the readers in turn; each is a name, good bytes and an action that reads
 * damaged ones. An InvalidDataException counts as a proper refusal, while any other exception, or
 * too much time or memory, is a fault. Damage and Write also serve FuzzedGame, which needs files
 * that are damaged but still readable.
 */
using System.Diagnostics;
using Velmora.Engine;
using Velmora.Game;
using Velmora.Records;

namespace Velmora.Bench;

/// <summary>Gives thousands of damaged files to everything that reads saves. Each is read or refused, at once and in the expected way.</summary>
internal static class FuzzedSaves
{
    /// <summary>Milliseconds and megabytes that a damaged file may cost.</summary>
    private const int MostTime = 2000, MostMemory = 300;

    private static readonly int[] Extremes = [0, 1, -1, int.MaxValue, int.MinValue, 1 << 20, 1 << 28];

    public static int Run(int files, int seed)
    {
        using var host = new TestHost();
        var chance = new Random(seed);
        // Settings writes to the host's data folder, so the host has to exist before the readers
        // are made.
        var readers = SaveSamples.All.Select(Record).Append(Pack()).Append(Settings(host)).ToArray();
        int refused = 0, faults = 0;
        for (int i = 0; i < files; i++)
        {
            var (name, good, read) = readers[i % readers.Length];
            byte[] damaged = Damage(good, chance);
            long start = Stopwatch.GetTimestamp(), memory = GC.GetAllocatedBytesForCurrentThread();
            string? fault = null;
            try
            {
                read(damaged);
            }
            catch (InvalidDataException)
            {
                refused++;
            }
            catch (Exception error)
            {
                fault = error.ToString();
            }
            if (Stopwatch.GetElapsedTime(start).TotalMilliseconds > MostTime) fault = "took too long";
            // The shift comes after the subtraction and drops fractions: 300.9 megabytes count as
            // 300 and pass, 301 do not. Only what this thread allocates is counted. A later check
            // replaces an earlier fault, so a file is printed with one fault at most.
            if (GC.GetAllocatedBytesForCurrentThread() - memory >> 20 > MostMemory) fault = "took too much memory";
            if (fault is null) continue;
            faults++;
            Console.WriteLine($"{i}, {name}: {fault}");
        }
        Console.WriteLine($"{files} damaged files: {refused} refused, {files - refused - faults} read, {faults} faults");
        return faults == 0 ? 0 : 1;
    }

    /// <summary>What can be read can also be written again.</summary>
    private static (string Name, byte[] Good, Action<byte[]> Read) Record(object saved)
    {
        // The reader is generic over the saved type, known only at run time, hence the reflection.
        // A sample needs a type with two type arguments, as a dictionary has; the second one names
        // it in the output.
        var method = typeof(RecordFormat).GetMethod(nameof(RecordFormat.ReadSaved))!.MakeGenericMethod(saved.GetType());
        var read = method.CreateDelegate<Func<byte[], object>>(StoredTypes.Format);
        return (saved.GetType().GenericTypeArguments[1].Name, Write(saved), content => Write(read(content)));
    }

    private static (string Name, byte[] Good, Action<byte[]> Read) Pack()
    {
        var system = new SaveSystem();
        system.GetContainer<double>().SetNewValue("money", 1);
        system.GetContainer<int>().SetNewValue("version", 1);
        return ("pack", system.SaveBoxAndZip(), content => SaveSystem.SaveUnzipAndUnbox(content, SaveSystem.Folder, withZip: true));
    }

    private static (string Name, byte[] Good, Action<byte[]> Read) Settings(TestHost host)
    {
        for (int i = 0; i < 10; i++) Preferences.Set($"setting{i}", i);
        Preferences.Set("savedLanguage", "german");
        Preferences.Flush();
        string file = Path.Combine(host.DataFolder, "preferences.json");
        // Each call first overwrites the file, so no damage carries over from the call before. The
        // restart stands between writing and reading, and the new value is made of a number and a
        // text, so that both kinds are read before the settings are written again.
        return ("settings", File.ReadAllBytes(file), content =>
        {
            File.WriteAllBytes(file, content);
            host.Restart();
            Preferences.Set("setting3", Preferences.GetInt("setting1") + Preferences.GetText("savedLanguage").Length);
            Preferences.Flush();
        });
    }

    /// <summary>
    /// FuzzedGame also compares two values by these bytes, to see whether damage has changed what
    /// is read.
    /// </summary>
    public static byte[] Write(object saved)
    {
        var stream = new MemoryStream();
        StoredTypes.Format.Write(stream, saved);
        return stream.ToArray();
    }

    /// <summary>One to four bits, bytes, numbers or blocks are not what they were.</summary>
    public static byte[] Damage(byte[] good, Random chance)
    {
        // A copy, because the good bytes are damaged anew many times. Eight bytes or fewer come
        // back unchanged, and cutting the file down to that ends the loop early.
        byte[] bad = [.. good];
        for (int left = chance.Next(1, 5); left > 0 && bad.Length > 8; left--)
        {
            // The start lies at least four bytes before the end, so a whole int fits in there. A
            // block has up to 199 bytes and may be empty, in which case dropping or repeating it
            // changes nothing.
            int at = chance.Next(bad.Length - 4), to = chance.Next(at, Math.Min(bad.Length, at + 200));
            switch (chance.Next(6))
            {
                case 0: bad[at] ^= (byte)(1 << chance.Next(8)); break;
                case 1: bad[at] = (byte)chance.Next(20); break;
                case 2: BitConverter.TryWriteBytes(bad.AsSpan(at), Extremes[chance.Next(Extremes.Length)]); break;
                case 3: bad = bad[..at]; break;
                // With 10 bytes and a block from 2 to 5, this drops three bytes and leaves 7. The
                // next case has the same three twice in a row, which makes 13.
                case 4: bad = [.. bad[..at], .. bad[to..]]; break;
                case 5: bad = [.. bad[..to], .. bad[at..]]; break;
            }
        }
        return bad;
    }
}
