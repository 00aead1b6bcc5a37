/*
 * Builds the gallery's entries state by state and gathers faults in their texts and the windows
 * they open. Both tests go through Read, which keeps one Reading per entry in a static dictionary,
 * so whichever test comes first does the work. For each state Show starts a host, and Look sets
 * width and language, steps and collects what FindFaults reports. One test demands that an entry
 * has no faults, the other that all windows together cover the game's.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery.Tests;

/// <summary>Lays out everything the gallery shows, in all languages and in windows of every shape. Each state is built once.</summary>
public sealed class LayoutTests
{
    /// <summary>The narrowest first: only that one is read in every language.</summary>
    private static readonly int[] Widths = [1080, 1440, 3413];

    /// <summary>Where a window that fills the screen begins; the money stands above that.</summary>
    private const float TopOfWindows = 189;

    /// <summary>By entry, so that both tests share the work.</summary>
    private static readonly Dictionary<string, Reading> Readings = [];

    public static TheoryData<string> Entries => [.. Entry.All.Select(entry => entry.Name)];

    [Theory]
    [MemberData(nameof(Entries))]
    public void Texts_are_legible_keep_to_their_places_and_show_no_keys(string name)
    {
        var faults = Read(name).Faults;
        Assert.True(faults.Count == 0, string.Join('\n', faults.Select(fault => $"{fault.Value}: {fault.Key}")));
    }

    [Fact]
    public void Every_window_of_the_game_has_an_entry_that_opens_it_over_the_location()
    {
        var windows = typeof(PanelBase).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(PanelBase)) && !type.IsAbstract);
        // Compares exact types, so a window does not stand in for the class it derives from.
        Assert.Empty(windows.Except(Entry.All.SelectMany(entry => Read(entry.Name).Windows)));
    }

    private static Reading Read(string name)
    {
        if (Readings.TryGetValue(name, out var known)) return known;
        var entry = Entry.Find(name);
        var reading = new Reading([], []);
        // An entry without states is still read once.
        foreach (string state in entry.States.DefaultIfEmpty("")) Read(entry, state, reading);
        return Readings[name] = reading;
    }

    private static void Read(Entry entry, string state, Reading reading)
    {
        using var host = Show(entry, state);
        bool isOverLocation = ViewHolder.GetView<PanelHolder>() is not null;
        // Noted before the return below, so an entry without any text still counts for its
        // windows. Where no PanelHolder is present, only windows with a stage of their own count.
        reading.Windows.UnionWith(Scenes.All<PanelBase>()
            .Where(window => isOverLocation || HasStageOfItsOwn(window)).Select(window => window.GetType()));
        if (Scenes.All<TextLabel>(inactiveToo: true) is []) return;
        host.Pass(.5);
        // From the widest to the narrowest, in the first language; the others follow at 1080 only.
        // Three languages would make five looks.
        foreach (int width in Widths.Reverse()) Look(width, View.Languages[0]);
        foreach (string language in View.Languages.Skip(1)) Look(Widths[0], language);

        void Look(int width, string language)
        {
            Screen.SetPixels(width, 1920);
            LocalizationController.SetCurrentLanguage(new View(Language: language).Spoken);
            host.Step();
            host.Step();
            // The fault's text is the key, so one that shows again in another width or language
            // keeps its first sighting.
            foreach (string fault in FindFaults()) reading.Faults.TryAdd(fault, $"{language} {state} {width}");
        }
    }

    private static bool HasStageOfItsOwn(PanelBase window) => window is { IsFullScreenWindow: true, UseDarkBackground: false };

    /// <summary>
    /// Runs lazily and reads the live scene, so it has to be used up before width or language
    /// change again.
    /// </summary>
    private static IEnumerable<string> FindFaults()
    {
        var labels = Scenes.All<TextLabel>().Where(label => label.Text.Length > 0).ToList();
        foreach (var label in labels)
            if (Proofreader.FindFault(label) is { } fault) yield return $"{fault}: \"{label.Text}\" at {label.Object}";
        foreach (var frame in Scenes.All<WindowFrame>().Where(CoversMoney)) yield return $"{frame.Object.GetAbove<PanelBase>()} lies over the money";
        foreach (var (one, other) in Overlaps.Among(labels)) yield return $"\"{one.Text}\" overlaps \"{other.Text}\" at {other.Object}";
    }

    /// <summary>
    /// Y counts upwards, so this is the gap above the frame: on a screen 1920 high a top at 1740
    /// leaves 180 and covers the money, one at 1720 leaves 200 and does not.
    /// </summary>
    private static bool CoversMoney(WindowFrame frame) => frame.Object.GetAbove<PanelBase>() is { KeepsMoneyInSight: true }
        && Screen.Height - frame.Rect.ToScreen(frame.Rect.High).Y < TopOfWindows;

    private static TestHost Show(Entry entry, string state) => new(start: () =>
    {
        Art.Art.Register();
        // The state read before leaves its last language set, so this must come before the build.
        LocalizationController.SetCurrentLanguage(CurrentLanguage.English);
        entry.Build(new Stage(new View(State: state)));
    });

    /// <param name="Faults">Each with the language, state and width in which it was seen first.</param>
    private sealed record Reading(Dictionary<string, string> Faults, HashSet<Type> Windows);
}
