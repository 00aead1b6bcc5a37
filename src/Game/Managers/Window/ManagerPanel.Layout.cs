using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ManagerPanel : ILayout
{
    public const float Width = 224, Height = 272;

    public void Build(Area area)
    {
        _card = area.Sized(Width, Height).Portrait(Rarity.Rare, "menu/managers", default, default, Width, Height).Inset();
        _button = _card.AsButton();
        _attentionSticker = _card.Badge().Hidden();
    }
}
