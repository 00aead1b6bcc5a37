using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One effect of a manager, with what the next level makes of it.</summary>
internal sealed class ManagerEffectRow : Component, ILayout
{
    public const float TileSize = 72;

    private Image _icon = null!;
    private TextLabel _name = null!;
    private NextValue _value = null!;

    public void Build(Area area)
    {
        var card = area.AsColumn().FitHeight().CardRow();
        _icon = card.Tile("sign/star", TileSize).Object.Children[0].Get<Image>()!;
        _name = card.Heading().Fill();
        _value = card.NextValue();
    }

    public void Show(ManagerEffect effect)
    {
        _icon.Sprite = Get<Area>()!.Theme.Sprite(effect.Icon);
        _name.Say(effect.Name);
        _value.Say(effect.Now, effect.Next);
    }
}
