using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What a cell of the office shows.</summary>
public readonly record struct OfficeCell(string Icon, PlayerOfficeItemRarity Rarity)
{
    /// <summary>Only fills a row.</summary>
    public static readonly OfficeCell Filler = new("", PlayerOfficeItemRarity.Disabled);

    /// <summary>What a click on it means.</summary>
    public IOfficeItem? Item { get; init; }

    /// <summary>On its lower edge: a level or a count.</summary>
    public Phrase Plate { get; init; }

    /// <summary>Equipped, or picked to be used up.</summary>
    public bool IsSelected { get; init; }

    /// <summary>New, or ready to be crafted; or a recipe lacks it.</summary>
    public bool IsMarked { get; init; }

    public bool IsGrey { get; init; }

    /// <summary>What a bubble tells after a click.</summary>
    public Phrase Hint { get; init; }

    public static OfficeCell Of(PlayerOfficeModuleData module) => new(OfficeWords.IconOf(module.ItemID), module.Rarity);

    public static OfficeCell Of(IOfficeItem item) => new(OfficeWords.IconOf(item.ID), item.Rarity)
    {
        Item = item,
        Plate = item is PlayerOfficeModuleItem module ? OfficeWords.Level(module.Level) : default,
        IsGrey = item is PlayerOfficePetItem { IsUnlocked: false },
    };

    /// <summary>The shadow of something that the player does not have.</summary>
    public static OfficeCell Missing(string icon) => new(icon, PlayerOfficeItemRarity.Disabled) { IsGrey = true };
}

/// <summary>One module, recipe or pet in the frame of its rarity.</summary>
public sealed class PlayerOfficeItemView : LongListPart
{
    private const float GreyAlpha = .55f;

    private Area _selectedFrame = null!;
    private Image _background = null!, _icon = null!, _tick = null!;
    private Sign _plate = null!, _mark = null!;
    private TooltipButton? _tooltip;
    private OfficeCell? _shown;

    public IOfficeItem? Item => _shown?.Item;

    public string? ID => Item?.ID;

    public bool IsEquipped => _shown is { IsSelected: true };

    /// <summary>Its place in its grid.</summary>
    public int MappingIndex { get; internal set; } = -1;

    public static PlayerOfficeItemView Build(Area parent, float size) => parent.Box("cell").Sized(size, size).Object.Add(new PlayerOfficeItemView());

    public void Show(OfficeCell cell)
    {
        if (cell == _shown) return;

        _shown = cell;
        Object.Name = ID ?? "cell";
        Refresh();
    }

    protected override void Build(Area content)
    {
        _selectedFrame = content.Plate("chosen").Inset(-7, -7, -7, -3);
        _background = content.Plate("rarity/common.cell").Inset().Get<Image>()!;
        _icon = content.Icon("reward/module", Rect.Size.X * .8f).At(0, -4, from: Corner.Middle);
        _plate = content.Sign("rarity/common.level", "tag", default, TextSize.Small, new Padding(Gap.Small, Gap.Small, 0, 2))
            .At(0, -4, from: Corner.Bottom);
        _mark = content.Badge("");
        _tick = content.Icon("sign/tick", 52).At(-12, -14, from: Corner.TopRight);
    }

    protected override void Paint()
    {
        var cell = _shown!.Value;
        var theme = Get<Area>()!.Theme;
        string look = $"rarity/{cell.Rarity.Look().Name()}";
        _background.Sprite = theme.Sprite($"{look}.cell");
        _plate.Get<Image>()!.Sprite = theme.Sprite($"{look}.level");
        _plate.Say(cell.Plate);

        _icon.Object.SetActive(cell.Icon.Length > 0);
        if (cell.Icon.Length > 0) _icon.Sprite = theme.Sprite(cell.Icon);
        _icon.SetGrayscale(cell.IsGrey);
        _icon.SetTintAlpha(cell.IsGrey ? GreyAlpha : 1);

        _selectedFrame.Object.SetActive(cell.IsSelected);
        _tick.Object.SetActive(cell.IsSelected);
        _mark.Text = cell is { IsMarked: true, IsSelected: false } ? "!" : "";

        if (!cell.Hint.IsEmpty) _tooltip ??= TooltipButton.Over(Get<Area>()!);
        _tooltip?.Say(cell.Hint);
    }
}
