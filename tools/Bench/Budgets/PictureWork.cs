using System.Diagnostics;
using System.Numerics;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>The real game in a picture of 540 x 960 that nobody sees, drawn as fast as this computer can.</summary>
internal static class PictureWork
{
    private const int Frames = 200;

    /// <summary>Milliseconds from nothing, with an empty data folder, to a factory that can be played and is fully in the picture.</summary>
    public static double Start()
    {
        var watch = Stopwatch.StartNew();
        return Play(_ => watch.Elapsed.TotalMilliseconds);
    }

    public static double FrameAtRest() => Play(static game => Time(game, static _ => { }));

    /// <summary>The town is dragged back and forth.</summary>
    public static double FrameWhileDragged() => Play(static game =>
    {
        var from = Screen.Size / 2;
        InputFeed.Press(from);
        return Time(game, frame => InputFeed.Move(from + new Vector2(300, 400) * MathF.Sin(frame / 15f)));
    });

    public static double Garbage() => Play(static game => Garbage(game, rounds: 20, Frames));

    /// <summary>Kilobytes that a frame leaves behind while nobody touches anything: the best round, as the first ones still draw things ahead.</summary>
    public static double Garbage(DesktopHost game, int rounds, int frames) => Enumerable.Range(0, rounds).Min(_ =>
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < frames; i++) game.Frame(1 / 30d);
        return (GC.GetAllocatedBytesForCurrentThread() - before) / 1024d / frames;
    });

    /// <summary>Starts a new game, and measures once all of its first view is in the picture.</summary>
    public static T Play<T>(Func<DesktopHost, T> measure)
    {
        var data = Directory.CreateTempSubdirectory("velmora-bench-");
        try
        {
            var art = Task.Run(Art.Art.Register); // as the game does it
            using var game = new DesktopHost(new DesktopOptions
            {
                Size = (540, 960), Visible = false, Engine = new HostOptions { DataFolder = data.FullName },
            });
            art.Wait();
            GameScenes.Register();
            Scenes.Load(LoadCanvas.MainSceneName);
            do game.Frame(1 / 30d);
            while (!EntryPoint.GameLoaded || !game.IsComplete);
            return measure(game);
        }
        finally
        {
            Host.ResetStatics();
            data.Delete(true);
        }
    }

    private static double Time(DesktopHost game, Action<int> play)
    {
        var watch = Stopwatch.StartNew();
        for (int i = 0; i < Frames; i++)
        {
            play(i);
            game.Frame(1 / 30d);
        }
        return watch.Elapsed.TotalMilliseconds / Frames;
    }
}
