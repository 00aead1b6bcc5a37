using System.Diagnostics;
using System.Globalization;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Takes pictures of many entries in one run, and names each file "entry.state.language.png".</summary>
internal sealed class Album(DesktopHost host, string folder, IReadOnlyList<string> languages)
{
    /// <summary>Long frames, so that windows have opened and bars have filled after a few of them.</summary>
    private const double FrameSeconds = .25;

    private const int FramesToRest = 8;

    /// <summary>Shorter ones, for what is looked at while it moves.</summary>
    private const double MovingFrameSeconds = 1 / 30d;

    /// <summary>How long a picture waits for its last details.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    /// <summary>
    /// The other words of the command line choose entries, as "shop" or "shop:boxes"; without any, all are taken in all their states.
    /// "--language" may name several, with commas between them.
    /// "--at" names moments, in seconds, at which pictures are taken of what moves.
    /// </summary>
    public static void Write(string folder, Arguments arguments, DesktopOptions options)
    {
        string theme = arguments.Choice("--theme", View.Themes) ?? View.Themes[0];
        string[] languages = (arguments["--language"] ?? View.Languages[0]).Split(',');
        languages = [.. languages.Select(static name => Arguments.OneOf(View.Languages, name, "--language"))];
        var pages = (arguments.Others.Count > 0 ? arguments.Others : Entry.All.Select(entry => entry.Name)).SelectMany(PagesOf).ToList();
        Directory.CreateDirectory(folder);
        using var host = new DesktopHost(options);
        Art.Art.Register();
        var album = new Album(host, folder, languages);
        var hall = new Hall(new View());
        foreach (var (entry, state) in pages)
        {
            hall.Show(entry, new View(theme, State: state));
            if (arguments["--at"] is { } moments) album.Take($"{entry.Name}.{state}", [.. moments.Split(',').Select(ReadSeconds)]);
            else album.Take($"{entry.Name}.{state}");
        }
    }

    private static IEnumerable<(Entry Entry, string State)> PagesOf(string choice)
    {
        string[] words = choice.Split(':', 2);
        var entry = Entry.Find(words[0]);
        var states = words is [_, var state] ? [Arguments.OneOf(entry.States, state, $"The state of {entry.Name}")] : entry.States.DefaultIfEmpty("");
        return states.Select(state => (entry, state));
    }

    private static double ReadSeconds(string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out double seconds) ? seconds : throw new StartException($"\"{text}\" is no number.");

    private void Take(string name)
    {
        for (int i = 0; i < FramesToRest; i++) host.Frame(FrameSeconds);
        foreach (string language in languages)
        {
            LocalizationController.SetCurrentLanguage(new View(Language: language).Spoken);
            host.Frame(0);
            Complete(host.PacedFrame);
            Save($"{name}.{language}");
        }
    }

    /// <summary>Time stands still while a picture waits for its details.</summary>
    private void Take(string name, IReadOnlyList<double> moments)
    {
        host.Frame(0);
        double now = 0;
        foreach (var (i, moment) in moments.Index())
        {
            for (; now < moment; now += MovingFrameSeconds) host.Frame(MovingFrameSeconds);
            host.Frame(0);
            Complete(() => host.Frame(0));
            Save($"{name}.{i:00}");
        }
    }

    private void Complete(Action pass)
    {
        for (var watch = Stopwatch.StartNew(); !host.IsComplete && watch.Elapsed < Patience;) pass();
    }

    private void Save(string name)
    {
        host.SavePicture(Path.Combine(folder, $"{name}.png"));
        host.Frame(0);
    }
}
