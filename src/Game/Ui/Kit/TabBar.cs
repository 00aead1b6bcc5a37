using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tabs side by side, each with a page that shows while it is chosen.</summary>
public sealed class TabBar : Component
{
    internal const float Height = 122, LowHeight = 104;

    [SceneData] private readonly List<Tab> _tabs = [];
    [SceneData] private int _chosen;

    public int Chosen
    {
        get => _chosen;
        set
        {
            if (_chosen == value) return;
            _chosen = value;
            ShowAll();
            Changed.Raise(value);
        }
    }

    /// <summary>The other tabs belong to other windows: a click on them changes nothing here.</summary>
    [field: SceneData] public bool LeadsElsewhere { get; set; }

    public Listeners<int> Changed { get; } = new();

    /// <summary>Calls for attention on a tab with a number or "!"; an empty text ends it.</summary>
    public void SetBadge(int tab, string text) => BadgeOf(tab).Text = text;

    /// <summary>The tab itself.</summary>
    public Button this[int tab] => _tabs[tab].Button;

    public Area Page(int tab) => _tabs[tab].Page;

    /// <summary>It does not rise with the chosen tab, or the title would cover it.</summary>
    internal Sign BadgeOf(int tab) =>
        _tabs[tab].Badge ??= _tabs[tab].Button.Badge("").At(-4, LowHeight + 14 - Badges.Height, from: Corner.BottomRight);

    internal void Add(Tab tab)
    {
        _tabs.Add(tab);
        Show(_tabs.Count - 1);
        if (Object.Scene is not null) Listen(_tabs.Count - 1);
    }

    protected override void OnCreate()
    {
        for (int i = 0; i < _tabs.Count; i++) Listen(i);
    }

    private void Listen(int tab) => _tabs[tab].Button.Clicked.Add(() =>
    {
        if (!LeadsElsewhere) Chosen = tab;
    });

    private void ShowAll()
    {
        for (int i = 0; i < _tabs.Count; i++) Show(i);
    }

    private void Show(int tab)
    {
        var (shown, theme, state) = (_tabs[tab], Get<Area>()!.Theme, tab == _chosen ? "tab/on" : "tab/off");
        shown.Button.Sized(height: tab == _chosen ? Height : LowHeight);
        shown.Button.Face!.Sprite = theme.Sprite(state);
        shown.Label.Style = theme.Text(state);
        shown.Page.Object.SetActive(tab == _chosen);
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
