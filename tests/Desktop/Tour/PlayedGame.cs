using System.Diagnostics;
using System.Numerics;
using System.Text.Json;

namespace Velmora.Desktop.Tests;

/// <summary>The game as players start it, and someone who looks at it. Nothing is waited for by the clock: only until it is seen.</summary>
internal sealed partial class PlayedGame : IDisposable
{
    /// <summary>A picture with more of a single colour shows nothing.</summary>
    private const double MostOfOneColour = .8;

    /// <summary>What a busy machine may need until something shows.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    private readonly SpareDesktop desktop;
    private readonly Album album;
    private readonly Process game;
    private readonly Task<string> complaints;

    public PlayedGame(SpareDesktop desktop, PlayersData data, Album album, Vector2 size)
    {
        (this.desktop, this.album) = (desktop, album);
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Velmora"), ["--data", data.Folder, "--size", $"{size.X:0}x{size.Y:0}"])
        {
            RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true,
        };
        (string, string)[] settings = [.. desktop.Settings, ("LANG", "en_GB.UTF-8"), ("DOTNET_STARTUP_HOOKS", typeof(StartupHook).Assembly.Location)];
        foreach (var (name, value) in settings) start.Environment[name] = value;
        game = Process.Start(start)!;
        complaints = game.StandardError.ReadToEndAsync();
    }

    public string[] Texts => Ask<string[]>(Topic.Texts);

    public string[] Windows => Ask<string[]>(Topic.Windows);

    /// <summary>Where something is in the window now; see <see cref="Insider"/> for how things are named.</summary>
    public Box? Find(string thing) => Ask<Box?>(Topic.Place, thing);

    /// <summary>Waits until something shows and stands still.</summary>
    public Box See(string thing)
    {
        const int StillFrames = 3;
        var (last, frames) = (default(Box?), 0);
        Wait($"{thing} to stand still", () =>
        {
            var now = Find(thing);
            (last, frames) = (now, now == last ? frames + 1 : 1);
            return now is not null && frames >= StillFrames;
        });
        return last!.Value;
    }

    public void SeeNo(string thing) => Wait($"{thing} to go", () => Find(thing) is null);

    /// <summary>Lets minutes of the game pass in seconds, until something shows.</summary>
    public void SitOut(string thing)
    {
        Ask<double>(Topic.Speed, "120");
        Wait($"{thing} to come", () => Find(thing) is not null);
        Ask<double>(Topic.Speed, "1");
    }

    public void TurnMusicOff() => Ask<float>(Topic.Music, "0");

    /// <summary>Keeps a picture of a step as soon as it shows something.</summary>
    public void Picture(string step) => Keep(step, shot => shot.ShareOfOneColour < MostOfOneColour);

    public void Wait(string what, Func<bool> test)
    {
        for (var passed = Stopwatch.StartNew(); !test();)
            if (passed.Elapsed > Patience) Fail(what);
    }

    public void Dispose()
    {
        game.Kill();
        game.WaitForExit();
        game.Dispose();
    }

    private T Ask<T>(Topic topic, string detail = "")
    {
        game.StandardInput.WriteLine(JsonSerializer.Serialize(new Question(topic, detail)));
        var answer = game.StandardOutput.ReadLineAsync();
        if (!answer.Wait(Patience) || answer.Result is null) Fail($"an answer about {topic} {detail}");
        return JsonSerializer.Deserialize<T>(answer.Result!, Question.Form)!;
    }

    private void Keep(string step, Func<Shot, bool> isRight)
    {
        Shot shot = null!;
        Wait($"the picture \"{step}\"", () => isRight(shot = desktop.Shoot(OnDesktop)));
        album.Add(step, shot);
    }

    /// <summary>Tells what the game complained about, which may be the reason.</summary>
    private void Fail(string what)
    {
        album.Add("failure", desktop.Shoot(desktop.Whole));
        game.Kill();
        throw new TimeoutException($"The tour waited in vain for {what}. {complaints.Result}");
    }
}
