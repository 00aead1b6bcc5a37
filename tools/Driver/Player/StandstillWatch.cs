using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Notices when the factory stands still, wholly or in part: no money comes in, nothing is picked, or nothing leaves in orders.</summary>
internal sealed class StandstillWatch(AutoPlayer player)
{
    /// <summary>After a night without watering, all bushes of an open factory grow anew, which takes nine minutes.</summary>
    private readonly double _longestPause = (player.Manner.LeavesItOpen ? 10 : 5) * 60;

    private const string Earned = "earned", Picked = "picked", Sold = "sold";

    /// <summary>Seconds for which one kind of work paused at most, since this place and tier were last entered.</summary>
    public double LongestSeen { get; private set; }

    /// <summary>When each kind of work was last seen. It is expected from its first time in a place and tier on.</summary>
    private readonly Dictionary<string, double> _work = [];

    private (CityEventType, int) _place;
    private (IOrder? Order, int Count) _delivered;

    /// <summary>Called in every new scene.</summary>
    public void Follow()
    {
        if (_place != (player.City, player.Tier)) _work.Clear();
        _place = (player.City, player.Tier);
        LongestSeen = 0;
        Note(Earned);
        foreach (string kind in _work.Keys) Note(kind);
        player.Game.Get<ISoftCurrency>().AddSoftCurrencyIncreaseListener(_ => Note(Earned));
        player.Game.Get<IBrigadesController>().OnPickBerry += () => Note(Picked);
    }

    /// <summary>Called once a second. Tells what has paused for too long, if anything has.</summary>
    public string? Find()
    {
        var order = player.Game.Get<IWarehouse>().CurrentOrder;
        if (_delivered != (order, order?.CollectedProduct ?? 0) && order is { CollectedProduct: > 0 }) Note(Sold);
        _delivered = (order, order?.CollectedProduct ?? 0);

        // Behind the small games the vehicles fall asleep, and cannot be woken.
        if (DiceGameController.IsGameActive || MiniGameController.IsGameActive)
            foreach (string kind in _work.Keys) Note(kind);

        LongestSeen = Math.Max(LongestSeen, player.Played - _work.Values.Min());
        foreach (var (kind, last) in _work)
            if (player.Played - last > _longestPause) return $"Nothing was {kind} for {_longestPause / 60} minutes";
        return null;
    }

    private void Note(string kind) => _work[kind] = player.Played;
}
