namespace Velmora.Game;

/// <summary>What the offer at the start of an event gives for as long as the event lasts.</summary>
public readonly record struct StartOfferPerks(int IncomeFactor, int OfflineHours, int DiceADay)
{
    public static StartOfferPerks Of(EventGameDataCommon.CityEventStartOfferData data, bool isVip) => isVip
        ? new(data.ProductionIncomeModVip, data.OfflineIncomeModVip, DiceADay: 2)
        : new(data.ProductionIncomeModNoVip, data.OfflineIncomeModNoVip, DiceADay: 1);
}
