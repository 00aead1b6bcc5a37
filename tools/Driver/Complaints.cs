using Velmora.Engine;

namespace Velmora.Driver;

/// <summary>Listens to the journal and keeps the errors that are neither ordinary progress nor expected.</summary>
public sealed class Complaints
{
    private static readonly string[] OrdinaryLines = ReadOrdinaryLines();

    private readonly Lock guard = new();
    private readonly List<string> expected = [];
    private readonly List<string> errors = [];
    private readonly List<string> unexpected = [];

    /// <summary>Every error so far, expected or not.</summary>
    public IReadOnlyList<string> Errors
    {
        get
        {
            lock (guard) return [.. errors];
        }
    }

    /// <summary>An error that is more than ordinary progress.</summary>
    public static bool IsComplaint(JournalLine line) =>
        line.Level == JournalLevel.Error && !Array.Exists(OrdinaryLines, start => line.Text.StartsWith(start, StringComparison.Ordinal));

    /// <summary>From now on errors that contain these words are no fault.</summary>
    public void Expect(string words)
    {
        lock (guard) expected.Add(words);
    }

    /// <summary>May be called from any thread.</summary>
    public void Hear(JournalLine line)
    {
        if (!IsComplaint(line)) return;
        lock (guard)
        {
            errors.Add(line.Text);
            if (!expected.Exists(line.Text.Contains)) unexpected.Add($"{line.Text}\n{line.Stack}".TrimEnd());
        }
    }

    /// <summary>Throws, once, for what was heard since the last check.</summary>
    public void Check()
    {
        lock (guard)
        {
            if (unexpected.Count == 0) return;
            string all = string.Join("\n", unexpected.Distinct());
            unexpected.Clear();
            throw new InvalidOperationException(
                $"The game wrote an error to its journal:\n{all}\n(A test that causes it says ExpectError; mere progress is listed in ordinary-lines.txt.)");
        }
    }

    private static string[] ReadOrdinaryLines()
    {
        using var list = new StreamReader(typeof(Complaints).Assembly.GetManifestResourceStream("ordinary-lines.txt")!);
        return [.. list.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries).Where(static line => !line.StartsWith('#'))];
    }
}
