using Velmora.Game;

namespace Velmora.Driver;

/// <summary>
/// For how much of the time played the warehouse of each place was nearly full, for how long it had no room at all, so that the machines stood,
/// and how often the pickers found no ripe bush.
/// </summary>
public sealed class JamWatch(AutoPlayer player)
{
    private const int NearlyFull = 90;

    private readonly Dictionary<(CityEventType, int), (double NearlyFull, double Stood, double LongestStand, double Bare)> _jams = [];
    private double _stand;

    /// <summary>Of the time played here.</summary>
    public double Share => Here.NearlyFull / player.PlayedInTier;

    /// <summary>Of the time played here, without a ripe bush in any field.</summary>
    public double BareShare => Here.Bare / player.PlayedInTier;

    /// <summary>Seconds in all without any room.</summary>
    public double Stood => Here.Stood;

    /// <summary>Seconds without a break.</summary>
    public double LongestStand => Here.LongestStand;

    private (double NearlyFull, double Stood, double LongestStand, double Bare) Here => _jams.GetValueOrDefault((player.City, player.Tier));

    internal void Count(double seconds)
    {
        double stood = player.Game.Get<IWarehouse>().TotalFreeSpace < 1 ? seconds : 0;
        _stand = stood > 0 ? _stand + stood : 0;
        double nearlyFull = player.Game.Get<ISuddenSale>().CurrentLoadPercent > NearlyFull ? seconds : 0;
        var farm = player.Game.Get<IBrigadesController>();
        double bare = Enumerable.Range(0, farm.Fields.Count).Sum(farm.BushesWithBerriesCount) == 0 ? seconds : 0;
        _jams[(player.City, player.Tier)] = (Here.NearlyFull + nearlyFull, Here.Stood + stood, Math.Max(Here.LongestStand, _stand), Here.Bare + bare);
    }
}
