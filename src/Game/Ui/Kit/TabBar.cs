using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tabs side by side, each with a page that shows while it is chosen.</summary>
public sealed class TabBar : Component
{
    internal const float Height = 122, LowHeight = 104;

    [SceneData] private readonly List<Tab> tabs = [];
    [SceneData] private int chosen;

    public int Chosen
    {
        get => chosen;
        set
        {
            if (chosen == value) return;
            chosen = value;
            ShowAll();
            Changed.Raise(value);
        }
    }

    /// <summary>The other tabs belong to other windows: a click on them changes nothing here.</summary>
    [field: SceneData] public bool LeadsElsewhere { get; set; }

    public Listeners<int> Changed { get; } = new();

    /// <summary>Calls for attention on a tab with a number or "!"; an empty text ends it. The badge does not rise with the chosen tab, or the title would cover it.</summary>
    public void SetBadge(int tab, string text) =>
        (tabs[tab].Badge ??= tabs[tab].Button.Badge().At(-4, LowHeight + 14 - Badges.Height, from: Corner.BottomRight)).Text = text;

    /// <summary>The tab itself.</summary>
    public Button this[int tab] => tabs[tab].Button;

    public Area Page(int tab) => tabs[tab].Page;

    internal void Add(Tab tab)
    {
        tabs.Add(tab);
        Show(tabs.Count - 1);
        if (Object.Scene is not null) Listen(tabs.Count - 1);
    }

    protected override void OnCreate()
    {
        for (int i = 0; i < tabs.Count; i++) Listen(i);
    }

    private void Listen(int tab) => tabs[tab].Button.Clicked.Add(() =>
    {
        if (!LeadsElsewhere) Chosen = tab;
    });

    private void ShowAll()
    {
        for (int i = 0; i < tabs.Count; i++) Show(i);
    }

    private void Show(int tab)
    {
        var (shown, theme, state) = (tabs[tab], Get<Area>()!.Theme, tab == chosen ? "tab/on" : "tab/off");
        shown.Button.Sized(height: tab == chosen ? Height : LowHeight);
        shown.Button.Face!.Sprite = theme.Sprite(state);
        shown.Label.Style = theme.Text(state);
        shown.Page.Object.SetActive(tab == chosen);
    }

    [SceneData]
    internal sealed class Tab
    {
        public Button Button { get; init; } = null!;
        public TextLabel Label { get; init; } = null!;
        public Area Page { get; init; } = null!;
        public Sign? Badge { get; set; }
    }
}
