using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The picture of a helper in the frame of its rarity, with its level; it is a button.</summary>
public sealed class HelperCell : Component, ILayout
{
    public const float Side = 156;

    private const float LockedAlpha = .6f;

    private Area _face = null!;
    private Image _icon = null!;
    private Sign _level = null!, _sticker = null!;
    private HelperCard? _card;

    /// <summary>Hears the id of the helper.</summary>
    public Listeners<string> Clicked { get; } = new();

    public void Build(Area area)
    {
        area.Sized(Side, Side);
        area.PlateButton("rarity/rare.cell", out _face).Inset().Clicked.Add(() => Clicked.Raise(_card!.Id));
        _icon = _face.Icon("reward/unknown", Side * .76f).At(0, -4, from: Corner.Middle);
        _level = _face.Sign("rarity/rare.level", "tag", default, TextSize.Small, new Padding(Gap.Small, Gap.Small, 0, 2))
            .At(0, -4, from: Corner.Bottom);
        _sticker = _face.Badge("");
    }

    public void Show(HelperCard card)
    {
        if (card == _card) return;
        _card = card;
        string look = $"rarity/{card.Rarity.Name()}";
        _face.Get<Image>()!.Sprite = _face.Theme.Sprite($"{look}.cell");
        _level.Get<Image>()!.Sprite = _face.Theme.Sprite($"{look}.level");
        _level.Say(card.Level > 0 ? Phrase.Of("lvl.progress.builds", card.Level) : default);
        _icon.Sprite = _face.Theme.Sprite(card.Icon);
        _icon.SetGrayscale(card.IsLocked);
        _icon.SetTintAlpha(card.IsLocked ? LockedAlpha : 1);
        _sticker.Text = card.HasSticker ? "!" : "";
    }
}
