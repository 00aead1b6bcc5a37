namespace Velmora.Game;

/// <summary>Keeps the tickets that stand in for watching an advert.</summary>
public interface IAdSkipTickets
{
    /// <summary>How many there are: the club's and the ordinary ones together.</summary>
    int TicketCount { get; }

    /// <summary>Ordinary ones; a negative count takes some away.</summary>
    void AddTickets(int count);

    /// <summary>The club's tickets of the day replace those that are left.</summary>
    void SetVipTickets(int count);

    /// <summary>The club's go first.</summary>
    void RemoveTickets(int count);

    void AddOnTicketsCountChanged(Action listener);

    void AddOnVipTicketsCountChanged(Action listener);

    /// <inheritdoc cref="IAdController.ShowRewardedAd"/>
    void ShowRewardedAd(AdInfo adInfo, Action<AdWatchResult> callback);
}
