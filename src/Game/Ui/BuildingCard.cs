using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// A window about one building. The world beside it stays bright and within reach: a click there closes the card, and does what it would do
/// without one.
/// </summary>
public abstract class BuildingCard : PanelBase
{
    protected BuildingCard() => (UseDarkBackground, IsFullScreenWindow) = (false, false);

    /// <summary>A click on this thing of the world would only open the card again.</summary>
    public abstract bool IsOpenedBy(SceneObject thing);
}
