using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Timed offers open their windows by themselves. For a test of something else, all of them are over.</summary>
internal static class PastOffers
{
    private const int YearsOfRest = 10;

    public static void Write(IDataBase db)
    {
        void Save<T>(string key, T value) => new DbValue<T>(db, key, value, SaveType.CityIndependent).Save(value);

        foreach (string flag in (string[])["Activated", "Purchased", "Stage1Claimed", "Stage2Claimed", "Stage3Claimed"])
            Save("shop.specialOffer" + flag, true);
        Save("shop.reinforcementCampaign", new ReinforcementCampaignSnapshot { Activated = true, UpdatedPlayerChecked = true });
        Save("shop.workshopCampaign", new WorkshopCampaignSnapshot { CooldownTime = GameTime.Now.AddHours(YearsOfRest * 365 * 24) });
        Save("shop.parkCampaign", new ParkCampaignSnapshot { IsPurchased = true });
        Save("cascadeOffer.Starter", new CascadeOfferSnapshot { IsPurchasedOrExpired = true });
        Save("vip.club.sale.offer", new VipClubSaleSnapshot { IsPurchasedOrExpired = true });
    }

    /// <summary>The week's offer and the sets of an event come back, whatever the save says.</summary>
    public static void SwitchOffRecurring(GameData data)
    {
        data.Get<ABTestData>("0.7").A1 = false;
        var (sets, superSets) = (data.Get<ABTestData>("0.8.8"), data.Get<ABTestData>("0.8.9"));
        sets.A2 = sets.A4 = superSets.A3 = superSets.A4 = false;
    }
}
