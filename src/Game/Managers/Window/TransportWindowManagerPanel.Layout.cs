namespace Velmora.Game;

public sealed partial class TransportWindowManagerPanel : ILayout
{
    public const float Size = 144;

    public void Build(Area area)
    {
        _cell = area.Sized(Size, Size).Cell(Rarity.Rare, "menu/managers", size: Size).Inset();
        _button = _cell.AsButton();
        area.SayWhenTheyCome();
    }
}
