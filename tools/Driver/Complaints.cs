using Velmora.Engine;

namespace Velmora.Driver;

/// <summary>Listens to the journal and keeps the errors that are neither mere milestones nor expected.</summary>
public sealed class Complaints
{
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

    public static bool IsComplaint(JournalLine line) => line is { Level: JournalLevel.Error, IsMilestone: false };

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
                $"The game wrote an error to its journal:\n{all}\n(A test that causes it says ExpectError; mere progress is written with Journal.Milestone.)");
        }
    }
}
