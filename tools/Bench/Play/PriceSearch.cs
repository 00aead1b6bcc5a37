using System.Globalization;
using Velmora.Driver;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>
/// Finds the price of a tier in one game: it is kept just so far out of reach as can still be earned in the designed time, so the player
/// invests and saves as for a fixed one. What the player owns when the time is up is the price.
/// </summary>
internal sealed class PriceSearch(Career career)
{
    private readonly int _tier = career.Player.Tier;

    /// <summary>All that came in, with absences and gifts, and what the machines alone would have made in the time played.</summary>
    private double _earned, _produced;
    private double _money, _playedBefore, _stillToEarn = double.MaxValue;

    private LocationsData Next => career.Game.Tables<PrestigeDataContainer>().Locations.Array[_tier];

    /// <summary>prices [--to TIER] [--diary first|all], and the options of a <see cref="Career"/></summary>
    public static void Write(string[] words) => PlayReport.Follow(words, lastTier: 15, static career =>
    {
        double price = new PriceSearch(career).Find();
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"Price of tier {career.Player.Tier}: {price:0.0e0}"));
    });

    private double Find()
    {
        double? price = null;
        career.Game.FramePassed += SetPrice;
        career.PlayTier(everySecond: () =>
        {
            Reckon();
            if (_stillToEarn <= 0) price ??= _money;
            SetPrice();
        });
        career.Game.FramePassed -= SetPrice;
        return price ?? _money;

        void SetPrice()
        {
            if (EntryPoint.IsPlaying && career.Player.City == CityEventType.None) Next.PriceSoft = price ?? career.Game.Purse.Money + _stillToEarn;
        }
    }

    private void Reckon()
    {
        double played = career.Player.PlayedInTier / 60, income = career.Game.Get<IGetProductionIncome>().ProductionIncome + 1;
        _earned += Math.Max(career.Game.Purse.Money - _money, 0);
        _produced += income * (played - _playedBefore);
        (_money, _playedBefore) = (career.Game.Purse.Money, played);

        double left = Career.DesignedMinutes[_tier - 1] - played;
        _stillToEarn = left * income * Math.Max(_earned / (_produced + 1), 1);
    }
}
