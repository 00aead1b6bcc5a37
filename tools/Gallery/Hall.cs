/*
 * Switches the gallery between its list and a single entry. ShowList builds the list, a click on
 * an entry goes through Visit to Show, and the home button leads back to ShowList. Both screens
 * begin with Clear, which destroys what _shown holds, so a new root object has to be added there
 * or it stays on screen. The chosen theme and language live in the view parameter, which the
 * drop-downs replace.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Shows one entry at a time, and lets a visitor choose entry, state, theme and language from a list.</summary>
internal sealed class Hall(View view)
{
    private readonly List<SceneObject> _shown = [];

    public void Show(Entry entry, View how)
    {
        Clear();
        // Language and variant are set before the entry is built, so that its building code
        // already finds them. A theme that is no CityEventType, in upper or lower case, gives an
        // empty variant.
        LocalizationController.SetCurrentLanguage(how.Spoken);
        Variant.Current = Enum.TryParse(how.Theme, ignoreCase: true, out CityEventType _) ? how.Theme : "";
        var stage = new Stage(how);
        _shown.Add(stage.Root);
        entry.Build(stage);
    }

    public void ShowList()
    {
        Clear();
        var area = AddArea();
        Stage.AddGround(area);
        var frame = area.Window("Gallery", 1036, 1780).At(0, 80, from: Corner.Top);
        frame.CloseButton.Clicked.Add(Host.Quit);
        var choices = frame.Content.Row(20).Across(26, 40, 26, 78);
        AddChoice(choices, View.Themes, view.Theme, theme => view with { Theme = theme });
        AddChoice(choices, View.Languages, view.Language, language => view with { Language = language });
        var list = frame.Content.Box("entries").Inset(0, 140).List(20);
        foreach (var entry in Entry.All) AddEntry(list, entry);
    }

    private void AddChoice(Area row, IReadOnlyList<string> options, string chosen, Func<string, View> change) =>
        row.DropDown(options, options.ToList().IndexOf(chosen)).Fill().Changed.Add(option =>
        {
            // The new view has to be stored before the list is built again, because ShowList reads
            // theme and language from it.
            view = change(options[option]);
            ShowList();
        });

    private void AddEntry(Area list, Entry entry)
    {
        var card = list.Card().Sized(height: 116).AsRow(20, new Padding(30, 16, 0, 0));
        card.Heading(entry.Name).Fill();
        var states = entry.States.Count > 0 ? card.DropDown(entry.States) : null;
        // The state is read at the click, not when the card is built, so the drop-down's latest
        // choice counts.
        card.Button("Show", size: ButtonSize.Small).Clicked.Add(() => Visit(entry, states is null ? "" : entry.States[states.Index]));
    }

    private void Visit(Entry entry, string state)
    {
        Show(entry, view with { State = state });
        // Comes after Show, whose Clear would otherwise destroy the button at once.
        AddArea().HudButton("menu/home").At(20, 20, from: Corner.BottomLeft).Clicked.Add(ShowList);
    }

    private void Clear()
    {
        foreach (var root in _shown) root.Destroy();

        // These two outlive the scene that shows them.
        foreach (var screen in Scenes.All<LoadCanvas>().Concat<Component>(Scenes.All<AdvertScreen>()).ToList()) screen.Object.Destroy();
        _shown.Clear();
        // Forgets the registered views, so that a later GetView does not find one of a destroyed
        // screen.
        ViewHolder.Reset();
    }

    private Area AddArea()
    {
        var canvas = SceneObject.Ui("hall");
        canvas.Add(new Canvas { Order = 1000 });
        canvas.Add<FixCanvasScaler>();
        Scenes.Enter(Scenes.Active, canvas);
        _shown.Add(canvas);
        return Area.On(canvas, new Theme(view.Theme));
    }
}
