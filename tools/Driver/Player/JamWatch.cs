using Velmora.Game;

namespace Velmora.Driver;

/// <summary>How much of his time the warehouse of each place was nearly full, and for how long it had no room at all, so that the machines stood.</summary>
public sealed class JamWatch(AutoPlayer player)
{
    private const int NearlyFull = 90;

    private readonly Dictionary<(CityEventType, int), (double NearlyFull, double LongestStand)> jams = [];
    private double stand;

    /// <summary>Of the time that he has played here.</summary>
    public double Share => Here.NearlyFull / player.PlayedInTier;

    /// <summary>Seconds without a break.</summary>
    public double LongestStand => Here.LongestStand;

    private (double NearlyFull, double LongestStand) Here => jams.GetValueOrDefault((player.City, player.Tier));

    internal void Count(double seconds)
    {
        stand = player.Game.Get<IWarehouse>().TotalFreeSpace < 1 ? stand + seconds : 0;
        double nearlyFull = player.Game.Get<ISuddenSale>().CurrentLoadPercent > NearlyFull ? seconds : 0;
        jams[(player.City, player.Tier)] = (Here.NearlyFull + nearlyFull, Math.Max(Here.LongestStand, stand));
    }
}
