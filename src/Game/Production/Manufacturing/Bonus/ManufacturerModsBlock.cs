using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One source of income in the window of modifiers: its factor, and its helpers or a sentence in their place.</summary>
public sealed class ManufacturerModsBlock : Component, ILayout
{
    private const int Columns = 4;
    private const float ItemWidth = 210, ItemHeight = 256;

    private readonly List<(Area Item, HelperCell Cell, TextLabel Name, TextLabel Gain, TextLabel NoGain)> _items = [];
    private Area _grid = null!, _note = null!;
    private Image _icon = null!, _lock = null!;
    private TextLabel _header = null!, _noteText = null!;

    /// <summary>Hears the id of a helper.</summary>
    public Listeners<string> Clicked { get; } = new();

    /// <summary>Further signs can be added at its end.</summary>
    public Area Head { get; private set; } = null!;

    /// <summary>Its helpers are managers, whom the player has yet to meet at first.</summary>
    [field: SceneData] public bool HasManagers { private get; set; }

    public string Icon { set => _icon.Sprite = Head.Theme.Sprite(value); }

    public void Build(Area area)
    {
        var card = area.AsColumn(0).FitHeight().CardColumn();
        Head = card.Row();
        _icon = Head.Icon("reward/unknown", 72);
        _header = Head.Heading(size: TextSize.Large).Fill();
        var helpers = card.Row(Gap.Medium);
        _grid = helpers.Grid(Columns, ItemWidth, ItemHeight, Gap.Medium);
        _note = helpers.Well().AsRow(Gap.Small, new Padding(Gap.Medium)).FitHeight().Fill();
        _lock = _note.Icon("sign/lock", 56);
        _noteText = _note.Description(size: TextSize.Medium).Fill();
    }

    /// <param name="helpers">Null while the source is locked.</param>
    /// <param name="header">A key that takes the factor.</param>
    /// <param name="mod">As <see cref="Multiplier"/> writes it.</param>
    /// <param name="note">Beside the helpers, or in their place.</param>
    public void Show(string header, string mod, IReadOnlyList<HelperCard>? helpers, Phrase note = default)
    {
        _header.Say(header, Multiplier.OnCard(mod));
        _noteText.Say(note);
        _note.Object.SetActive(!note.IsEmpty);
        _lock.Object.SetActive(helpers is null);
        helpers ??= [];
        _grid.Object.SetActive(helpers.Count > 0);
        _grid.Get<GridGroup>()!.Columns = Math.Clamp(helpers.Count, 1, note.IsEmpty ? Columns : Columns - 1);
        while (_items.Count < helpers.Count) AddItem();
        for (int i = 0; i < _items.Count; i++) ShowItem(i, helpers.ElementAtOrDefault(i));
    }

    private void AddItem()
    {
        var item = _grid.Box("helper").AsColumn(2);
        var cell = item.Centred().Add<HelperCell>();
        cell.Clicked.Add(Clicked.Raise);
        if (HasManagers) cell.Get<Area>()!.SayWhenTheyCome();
        var name = item.Description(size: TextSize.Small, align: TextAlign.Middle).Sized(height: 42);
        name.Wrap = false;
        _items.Add((item, cell, name, item.Good(size: TextSize.Heading, align: TextAlign.Middle),
            item.Description(size: TextSize.Heading, align: TextAlign.Middle)));
    }

    private void ShowItem(int index, HelperCard? helper)
    {
        var (item, cell, name, gain, noGain) = _items[index];
        item.Object.SetActive(helper is not null);
        if (helper is null) return;
        cell.Show(helper);
        name.Say(helper.Name);
        gain.Text = noGain.Text = Multiplier.OnCard(helper.Mod);
        gain.Object.SetActive(helper.Mod != Multiplier.None);
        noGain.Object.SetActive(helper.Mod == Multiplier.None);
    }
}
