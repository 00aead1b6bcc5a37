using System.Diagnostics;
using System.Numerics;
using System.Text.Json;

namespace Velmora.Tour;

/// <summary>The game as players start it, with an <see cref="Insider"/> in it.</summary>
internal sealed class GameProcess : IDisposable
{
    private readonly Process _game;
    private readonly Task<string> _complaints;

    public GameProcess(SpareDesktop desktop, PlayersData data, Vector2 size, string locale)
    {
        var start = new ProcessStartInfo(
            Path.Combine(AppContext.BaseDirectory, "Velmora"), ["--data", data.Folder, "--size", $"{size.X:0}x{size.Y:0}"])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        foreach (var (name, value) in desktop.Settings) start.Environment[name] = value;
        start.Environment["LANG"] = start.Environment["LC_ALL"] = locale;
        start.Environment["DOTNET_STARTUP_HOOKS"] = typeof(StartupHook).Assembly.Location;
        start.Environment[Briefing.Variable] = JsonSerializer.Serialize(data.Briefing);
        _game = Process.Start(start)!;
        _complaints = OnOwnThread(_game.StandardError.ReadToEnd);
    }

    /// <summary>Null when the game does not answer in time, or has ended.</summary>
    public Answer? Ask(Question question, TimeSpan patience)
    {
        if (_game.HasExited) return null;
        _game.StandardInput.WriteLine(JsonSerializer.Serialize(question));
        var answer = OnOwnThread(ReadAnswer);
        return answer.Wait(patience) ? answer.Result : null;
    }

    /// <summary>Null when it goes on running.</summary>
    public int? AwaitEnd(TimeSpan patience) => _game.WaitForExit(patience) ? _game.ExitCode : null;

    /// <summary>Ends it, if it still runs, and tells every error of its journal and every exception that nothing caught.</summary>
    public string End()
    {
        _game.Kill();
        _game.WaitForExit();
        return _complaints.Result;
    }

    public void Dispose()
    {
        End();
        _game.Dispose();
    }

    /// <summary>Several tours that wait at once would use up the threads of the pool.</summary>
    private static Task<T> OnOwnThread<T>(Func<T> read) =>
        Task.Factory.StartNew(read, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);

    private Answer? ReadAnswer()
    {
        while (_game.StandardOutput.ReadLine() is { } line)
            if (line.StartsWith(Question.AnswerMark, StringComparison.Ordinal))
                return JsonSerializer.Deserialize<Answer>(line[Question.AnswerMark.Length..]);
        return null;
    }
}
