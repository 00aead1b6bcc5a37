using System.Diagnostics;
using System.Globalization;
using System.Numerics;

namespace Velmora.Desktop.Tests;

/// <summary>The game as players start it, and someone who plays it by looking, pointing and pressing.</summary>
internal sealed class PlayedGame : IDisposable
{
    /// <summary>Seconds that a busy machine may need until something shows.</summary>
    private const int Patience = 60;

    /// <summary>A picture with more of a single colour shows nothing yet.</summary>
    private const double MostOfOneColour = .8;

    private readonly SpareDesktop desktop;
    private readonly string pictures;
    private readonly Process game;
    private readonly Task<string> complaints;

    public PlayedGame(SpareDesktop desktop, string data, string pictures)
    {
        (this.desktop, this.pictures) = (desktop, pictures);
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Velmora"), ["--data", data, "--size", "540x960"])
        {
            RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true,
        };
        (string, string)[] settings =
            [("DISPLAY", desktop.Name), ("SDL_VIDEO_DRIVER", "x11"), ("LANG", "en_GB.UTF-8"), ("DOTNET_STARTUP_HOOKS", typeof(StartupHook).Assembly.Location)];
        foreach (var (name, value) in settings) start.Environment[name] = value;
        game = Process.Start(start)!;
        complaints = game.StandardError.ReadToEndAsync();
    }

    /// <summary>Where something is in the window now, in pixels from its upper left corner.</summary>
    public Box? Find(string thing)
    {
        game.StandardInput.WriteLine(thing);
        string answer = game.StandardOutput.ReadLine()
            ?? throw new InvalidOperationException($"The game ended while the tour looked for {thing}: {complaints.Result}");
        if (answer.Length == 0) return null;
        float[] edges = [.. answer.Split(' ').Select(edge => float.Parse(edge, CultureInfo.InvariantCulture))];
        return new Box(new Vector2(edges[0], edges[1]), new Vector2(edges[2], edges[3]));
    }

    /// <summary>Waits until something shows and stands still.</summary>
    public Box See(string thing)
    {
        Box? last = null;
        Wait($"{thing} to stand still", () => last is not null & last == (last = Find(thing)));
        return last!.Value;
    }

    public void SeeNo(string thing) => Wait($"{thing} to go", () => Find(thing) is null);

    public void Wait(string what, Func<bool> test)
    {
        for (var passed = Stopwatch.StartNew(); !test();)
            if (passed.Elapsed.TotalSeconds > Patience) Fail(what);
    }

    public void Click(string thing)
    {
        Point(See(thing).Middle);
        Do("click 1");
    }

    /// <summary>Drags what lies under a point along a way.</summary>
    public void Drag(Vector2 from, Vector2 way)
    {
        const int Steps = 5;
        Point(from);
        Do("mousedown 1");
        for (int step = 1; step <= Steps; step++) Point(from + way * step / Steps);
        Do("mouseup 1");
    }

    public void Point(Vector2 at) => Do(FormattableString.Invariant($"search --onlyvisible --name ^Velmora$ mousemove --window %1 {at.X:0} {at.Y:0}"));

    /// <summary>Uses mouse, keyboard or window, and lets the game notice.</summary>
    public void Do(string words)
    {
        desktop.Do(words);
        Find("");
    }

    /// <summary>Keeps a picture of a step as soon as it shows something.</summary>
    public void Picture(string step) => Wait($"something to see at \"{step}\"", () => SavePicture(step) < MostOfOneColour);

    public double SavePicture(string step) => desktop.SavePicture(Path.Combine(pictures, $"{step}.png"));

    /// <summary>Closes the window, and expects a game that ends well and has never complained.</summary>
    public void Quit()
    {
        desktop.Do("key alt+F4");
        Assert.True(game.WaitForExit(Patience * 1000), "The game does not end.");
        Assert.True(complaints.Result.Length == 0, complaints.Result);
        Assert.Equal(0, game.ExitCode);
    }

    public void Dispose()
    {
        if (!game.HasExited) game.Kill();
        game.Dispose();
    }

    /// <summary>Tells what the game complained about, which may be the reason.</summary>
    private void Fail(string what)
    {
        SavePicture("failure");
        game.Kill();
        throw new TimeoutException($"The tour waited in vain for {what}. {complaints.Result}");
    }

    internal readonly record struct Box(Vector2 Low, Vector2 High)
    {
        public Vector2 Middle => (Low + High) / 2;
    }
}
