namespace Velmora.Game;

/// <summary>A window about one building. The world beside it stays bright, and a click there closes the card.</summary>
public abstract class BuildingCard : PanelBase
{
    protected BuildingCard() => (UseDarkBackground, IsFullScreenWindow) = (false, false);
}
