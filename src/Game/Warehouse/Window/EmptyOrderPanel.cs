using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps the place of an order that is not there.</summary>
public abstract class EmptyOrderPanel(string icon, string text) : Component, ILayout
{
    private TextLabel _text = null!;

    public void Build(Area area)
    {
        var card = OrderPanel.Row(area, Tint.Grey);
        card.Icon(icon, 56);
        _text = card.Description(text, on: Tint.Grey).Fill();
    }

    protected void Say(string key) => _text.Say(key);
}

/// <summary>Stands where the player's own sale would.</summary>
public sealed class EmptyCurrentOrderPanel() : EmptyOrderPanel("sign/ordertruck", "empty.current.SnO");

/// <summary>Stands where waiting orders would.</summary>
public sealed class EmptyQueueOrderPanel() : EmptyOrderPanel("reward/timeskip", "empty.queue.SnO")
{
    /// <summary>Names the orders that would wait here: those that have a row of their own already would not.</summary>
    public void SetSources(bool managerSales, bool deliveries) =>
        Say(!managerSales ? "empty.queue.deliveries.SnO" : deliveries ? "empty.queue.SnO" : "empty.queue.sales.SnO");
}
