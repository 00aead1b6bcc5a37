using Velmora.Engine;

namespace Velmora.Driver;

/// <summary>Listens to the journal and keeps the errors that are neither mere milestones nor expected.</summary>
public sealed class Complaints
{
    private readonly Lock _guard = new();
    private readonly List<string> _expected = [];
    private readonly List<string> _errors = [];
    private readonly List<string> _unexpected = [];

    /// <summary>Every error so far, expected or not.</summary>
    public IReadOnlyList<string> Errors
    {
        get
        {
            lock (_guard) return [.. _errors];
        }
    }

    public static bool IsComplaint(JournalLine line) => line is { Level: JournalLevel.Error, IsMilestone: false };

    /// <summary>From now on errors that contain these words are no fault.</summary>
    public void Expect(string words)
    {
        lock (_guard) _expected.Add(words);
    }

    /// <summary>May be called from any thread.</summary>
    public void Hear(JournalLine line)
    {
        if (!IsComplaint(line)) return;
        lock (_guard)
        {
            _errors.Add(line.Text);
            if (!_expected.Exists(line.Text.Contains)) _unexpected.Add($"{line.Text}\n{line.Stack}".TrimEnd());
        }
    }

    /// <summary>Throws, once, for what was heard since the last check.</summary>
    public void Check()
    {
        lock (_guard)
        {
            if (_unexpected.Count == 0) return;
            string all = string.Join("\n", _unexpected.Distinct());
            _unexpected.Clear();
            throw new InvalidOperationException(
                $"The game wrote an error to its journal:\n{all}\n"
                    + "(A test that causes it says ExpectError; mere progress is written with Journal.Milestone.)");
        }
    }
}
