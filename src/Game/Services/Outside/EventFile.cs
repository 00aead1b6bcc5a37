using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Keeps the reports in the data folder, one a line, for testers to read. A full file replaces the one before it, so there are never more
/// than two. A line that cannot be written is lost, and nothing else.
/// </summary>
public sealed class EventFile(string folder, int mostBytes = 1_000_000)
{
    public const string Name = "events.txt";

    private readonly string _path = Path.Combine(folder, Name);

    /// <summary>Ends when all lines so far are written, which happens beside the game.</summary>
    public Task Written { get; private set; } = Task.CompletedTask;

    public void Add(string name, IEnumerable<(string Name, object Value)> parameters)
    {
        var parts = parameters.Select(static part => string.Create(CultureInfo.InvariantCulture, $" | {part.Name} = {part.Value}"));
        string line = string.Create(CultureInfo.InvariantCulture, $"{Clock.DeviceTime:yyyy-MM-dd HH:mm:ss} {name}{string.Concat(parts)}");
        Written = Written.ContinueWith(_ => Append(line.ReplaceLineEndings(" ")), TaskScheduler.Default);
    }

    private void Append(string line)
    {
        try
        {
            if (new FileInfo(_path) is { Exists: true } file && file.Length + line.Length >= mostBytes)
                file.MoveTo(Path.ChangeExtension(_path, ".last.txt"), overwrite: true);
            File.AppendAllLines(_path, [line]);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The game does not depend on its record.
        }
    }
}
