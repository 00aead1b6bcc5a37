using Velmora.Art;
using Velmora.Driver;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>
/// Records what the mixer makes of a factory and a city with everything built, at their busiest spots, from nearest and from farthest.
/// The works must stay below the music and the clicks, and leave room for both.
/// </summary>
internal static class MixReport
{
    private const double Settling = 5, Listening = 32;

    /// <summary>Nothing was mixed while the place was built, so all its sounds still wait in the mixer; in so many seconds they end.</summary>
    private const double Backlog = 40;

    /// <summary>Half of all that the mixer can give.</summary>
    private const float HighestPeak = .5f;

    private static readonly (string Name, Func<Component> Find)[] Spots =
    [
        ("fields", static () => Middle<BushView>()),
        ("vehicles", static () => Middle<TankStorageLoaderView>()),
        ("machines", static () => Middle<OvenManufacturerView>()),
        ("warehouse", static () => Middle<WarehouseView>()),
    ];

    /// <summary>Writes every recording as a wave file; the answer is the program's exit code.</summary>
    public static int Run(string folder)
    {
        Directory.CreateDirectory(folder);
        Console.WriteLine($"The music has {(int)SoundLevel.Music} LUFS, a click {(int)SoundLevel.Touch}.");
        Console.WriteLine($"{"works",-30}{"LUFS",8}{"loudest 0.4 s",15}{"peak dB",9}");
        return Listen(CityEventType.None, folder) + Listen(CityEventType.Water, folder) > 0 ? 1 : 0;
    }

    /// <summary>Answers how many recordings are too loud.</summary>
    private static int Listen(CityEventType city, string folder)
    {
        var mixer = new Mixer();
        using var game = LateGame.Running(city, new HostOptions { Seed = 1, Audio = mixer });
        GameSounds.Render().Wait();
        game.Get<IAudioController>().MusicVolume = 0;
        Record(game, mixer, Backlog);
        var (farthest, nearest) = game.Get<IGetCameraZoomInterval>().GetZoomInterval();
        int faults = 0;
        foreach (var (spot, find) in Spots)
        {
            foreach (var (distance, zoom) in new[] { ("nearest", nearest), ("farthest", farthest) })
            {
                LateGame.KeepBusy();
                ZoomTo(game, zoom);
                Aim.LookAt(find().Pose.Position);
                Record(game, mixer, Settling);
                string name = $"{(city == CityEventType.None ? "factory" : city.LowerName())} {spot} {distance}";
                if (!Judge(name, Record(game, mixer, Listening), folder)) faults++;
            }
        }
        return faults;
    }

    /// <summary>Only a step of the player's own makes the loudness follow, and only while no window is open.</summary>
    private static void ZoomTo(GameDriver game, float size)
    {
        game.CloseWindows();
        var camera = game.Get<ICamera>();
        camera.SetZoom(size);
        camera.Zoom(0);
    }

    private static Recording Record(GameDriver game, Mixer mixer, double seconds)
    {
        var frame = new float[2 * (int)Math.Round(SoundTake.Rate * TestHost.FrameLength)];
        List<float>[] sides = [[], []];
        for (double heard = 0; heard < seconds; heard += TestHost.FrameLength)
        {
            game.Host.Step();
            mixer.Mix(frame);
            for (int i = 0; i < frame.Length; i++) sides[i % 2].Add(frame[i]);
        }
        return new Recording([[.. sides[0]], [.. sides[1]]], Loops: false);
    }

    private static bool Judge(string name, Recording works, string folder)
    {
        double average = Loudness.Average(works), loudest = Loudness.Loudest(works);
        bool holds = average < (int)SoundLevel.Touch && loudest < (int)SoundLevel.Music && works.Peak < HighestPeak;
        Console.WriteLine($"{name,-30}{average,8:0.0}{loudest,15:0.0}{20 * Math.Log10(works.Peak),9:0.0}{(holds ? "" : "  too loud")}");
        WaveFile.Save(works.ToTake(), Path.Combine(folder, name + ".wav"));
        return holds;
    }

    private static T Middle<T>() where T : Component
    {
        var all = Scenes.Active.All<T>().ToList();
        return all[all.Count / 2];
    }
}
