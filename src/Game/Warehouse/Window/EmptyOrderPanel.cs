using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps the place of an order that is not there.</summary>
public abstract class EmptyOrderPanel(string icon, string text) : Component, ILayout
{
    public void Build(Area area)
    {
        var line = area.AsRow(Gap.Small, new Padding(Gap.Medium, Gap.Medium, 0, 0)).Sized(height: 44);
        line.Icon(icon, 44);
        line.Description(text).Fill();
    }
}

/// <summary>Stands where the player's own sale would.</summary>
public sealed class EmptyCurrentOrderPanel() : EmptyOrderPanel("sign/ordertruck", "empty.current.SnO");

/// <summary>Stands where waiting orders would.</summary>
public sealed class EmptyQueueOrderPanel() : EmptyOrderPanel("reward/timeskip", "empty.queue.SnO");
