using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery.Tests;

/// <summary>Lays out everything the gallery shows, in all languages and in windows of every shape.</summary>
public sealed class LayoutTests
{
    private static readonly (int Width, int Height)[] Shapes = [(1080, 1920), (1440, 1920), (3413, 1920)];

    public static TheoryData<string> Entries => [.. Entry.All.Select(entry => entry.Name)];

    [Theory]
    [MemberData(nameof(Entries))]
    public void Texts_keep_to_their_boxes_and_show_no_keys(string name)
    {
        var entry = Entry.Find(name);
        var faults = new SortedSet<string>();
        foreach (string state in entry.States.DefaultIfEmpty(""))
            foreach (string language in View.Languages)
                if (!Check(entry, new View(Language: language, State: state), faults)) break;
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void Every_window_of_the_game_has_an_entry_that_opens_it_over_the_location()
    {
        var unseen = typeof(PanelBase).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(PanelBase)) && !type.IsAbstract).ToHashSet();
        foreach (var entry in Entry.All)
            foreach (string state in entry.States.DefaultIfEmpty(""))
            {
                using var host = Show(entry, new View(State: state));
                if (ViewHolder.GetView<PanelHolder>() is null) break;
                unseen.ExceptWith(Scenes.All<PanelBase>().Select(window => window.GetType()));
            }
        Assert.Empty(unseen);
    }

    /// <summary>False when there is nothing to read.</summary>
    private static bool Check(Entry entry, View view, SortedSet<string> faults)
    {
        using var host = Show(entry, view);
        bool hasTexts = false;
        foreach (var (width, height) in Shapes)
        {
            Screen.SetPixels(width, height);
            host.Pass(.5);
            foreach (var label in Scenes.All<TextLabel>().Where(label => label.Text.Length > 0))
            {
                hasTexts = true;
                if (Proofreader.FindFault(label) is { } fault) faults.Add($"{view.Language} {view.State} {width}x{height}: {fault}: \"{label.Text}\" at {label.Object}");
            }
        }
        return hasTexts;
    }

    private static TestHost Show(Entry entry, View view) => new(start: () =>
    {
        Art.Art.Register();
        LocalizationController.SetCurrentLanguage(view.Spoken);
        var stage = new Stage(view);
        entry.Build(stage);
        Phrases.Translate(stage.Root, view.Language);
    });
}
