/*
 * Shows one order through either of two panels, one for an order being delivered and one for an
 * order that waits. Show decides which of them gets the order, and the other is emptied. Texts,
 * icons and callbacks go to both, so they are already right when an order moves from the queue to
 * delivery.
 */
namespace Velmora.Game;

/// <summary>The order of one source, on its way or waiting for its turn.</summary>
public sealed class AcceptedOrderRow
{
    private readonly CurrentOrderPanel _current;
    private readonly QueueOrderPanel _queued;

    private AcceptedOrderRow(CurrentOrderPanel current, QueueOrderPanel queued) => (_current, _queued) = (current, queued);

    /// <summary>
    /// Read from what is visible, not from a field of its own, so it is up to date only after Show.
    /// </summary>
    public bool HasOrder => _current.Object.ActiveSelf || IsQueued;

    public bool IsQueued => _queued.Object.ActiveSelf;

    private AcceptedOrderPanel[] Panels => [_current, _queued];

    /// <summary>
    /// Both panels start hidden, so a new row has no order until Show is called.
    /// </summary>
    public static AcceptedOrderRow In<TCurrent>(Area rows) where TCurrent : CurrentOrderPanel, new() =>
        new(rows.Add<TCurrent>().Hidden(), rows.Add<QueueOrderPanel>().Hidden());

    /// <summary>No order leaves the row empty.</summary>
    /// <param name="current">The one that is being delivered.</param>
    public void Show(IOrder? order, IOrder? current)
    {
        // Compares with the order being delivered: the same one goes to the first panel, another
        // to the queue panel. A null order gives null to both, whether or not something else is
        // being delivered.
        _current.SetOrderValue(order == current ? order : null);
        _queued.SetOrderValue(order == current ? null : order);
    }

    /// <inheritdoc cref="AcceptedOrderPanel.SetPortrait"/>
    public void SetPortrait(string icon)
    {
        foreach (var panel in Panels) panel.SetPortrait(icon);
    }

    /// <inheritdoc cref="AcceptedOrderPanel.SetAboutCallback"/>
    public void SetAboutCallback(Action showMore)
    {
        foreach (var panel in Panels) panel.SetAboutCallback(showMore);
    }

    /// <inheritdoc cref="AcceptedOrderPanel.SetStatus"/>
    public void SetStatus(Phrase text)
    {
        foreach (var panel in Panels) panel.SetStatus(text);
    }

    /// <inheritdoc cref="CurrentOrderPanel.SetHindrance"/>
    public void SetHindrance(string? key) => _current.SetHindrance(key);

    /// <summary>
    /// Each panel has a cancel button of its own, so both need the callback.
    /// </summary>
    public void SetCancelCallback(Action cancel)
    {
        foreach (var panel in Panels) panel.SetCancelCallBack(cancel);
    }

    public void SetCancelActive(bool state)
    {
        foreach (var panel in Panels) panel.SetCancelOrderButtonActive(state);
    }

    public void SetWakeCallback(Action wake)
    {
        foreach (var panel in Panels) panel.SetWakeCallback(wake);
    }

    /// <summary>
    /// The queue panel is told as well, since a waiting order may depend on the same sleeping
    /// loaders.
    /// </summary>
    public void SetAsleep(bool areLoadersAsleep)
    {
        _current.SetAsleep(areLoadersAsleep);
        _queued.SetAsleep(areLoadersAsleep);
    }
}
