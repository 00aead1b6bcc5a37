using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps the place of an order that is not there.</summary>
public abstract class EmptyOrderPanel(string icon, string text) : Component, ILayout
{
    public void Build(Area area)
    {
        var card = OrderPanel.Row(area, Tint.Grey);
        card.Icon(icon, 56);
        card.Description(text, on: Tint.Grey).Fill();
    }
}

/// <summary>Stands where the player's own sale would.</summary>
public sealed class EmptyCurrentOrderPanel() : EmptyOrderPanel("sign/ordertruck", "empty.current.SnO");

/// <summary>Stands where waiting orders would.</summary>
public sealed class EmptyQueueOrderPanel() : EmptyOrderPanel("reward/timeskip", "empty.queue.SnO");
