namespace Velmora.Game;

/// <summary>Spaces out the adverts that shorten a timer of the workshop. Where the club limits adverts, each one locks the next for longer.</summary>
/// <param name="watched">Counts only within one run of the game.</param>
internal sealed class SkipAdvert(DbValue<GameTimestamp?> lockedUntil, DbValue<int> watched, SkipAdvert.Pauses pauses, IVipClub club)
{
    private int? _watchedBeforePause;

    public void OnWatched()
    {
        if (club is { Purchased: true, Type: VipClubType.Tickets }) return;
        int seconds = club.AdRestrictionsState ? pauses.BaseCd + pauses.ExtraCd * watched.Value : pauses.Usual;
        lockedUntil.Save(GameTime.Now.AddSeconds(seconds));
        watched.Save(Math.Min(watched.Value + 1, pauses.MaxCounter));
    }

    /// <summary>A game that ends while the player is away begins to count anew.</summary>
    public void Pause(bool isAway)
    {
        if (isAway) _watchedBeforePause ??= watched.Value;
        watched.Save(isAway ? 0 : _watchedBeforePause ?? watched.Value);
        if (!isAway) _watchedBeforePause = null;
    }

    /// <summary>In seconds; the last three hold where the club limits adverts.</summary>
    public readonly record struct Pauses(int Usual, int BaseCd, int ExtraCd, int MaxCounter);
}
