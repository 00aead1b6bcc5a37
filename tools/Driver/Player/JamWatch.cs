using Velmora.Game;

namespace Velmora.Driver;

/// <summary>How long the warehouse of each place was so full that its machines stand, or soon will.</summary>
public sealed class JamWatch(AutoPlayer player)
{
    private const int Full = 90;

    private readonly Dictionary<(CityEventType, int), (double Sum, double Longest)> jams = [];
    private double present;

    /// <summary>Of the time that he has played here.</summary>
    public double Share => Here.Sum / player.PlayedInTier;

    /// <summary>Seconds without a break.</summary>
    public double Longest => Here.Longest;

    private (double Sum, double Longest) Here => jams.GetValueOrDefault((player.City, player.Tier));

    internal void Count(double seconds)
    {
        present = player.Game.Get<ISuddenSale>().CurrentLoadPercent > Full ? present + seconds : 0;
        if (present > 0) jams[(player.City, player.Tier)] = (Here.Sum + seconds, Math.Max(Here.Longest, present));
    }
}
