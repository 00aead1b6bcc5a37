namespace Velmora.Game;

/// <summary>Pays the rewards of the track.</summary>
internal sealed class PassPayer
{
    private const string Group = "battle pass";

    [Inject] private ISalesManagers _sales = null!;
    [Inject] private IManufacturerManagers _manufacturers = null!;

    /// <summary>Cards wait until there is a manager whom they can go to.</summary>
    public bool CanPay(PassReward reward) => ManagersOf(reward) is not [];

    /// <param name="rowLevel">The level of the sheet that the reward stands in.</param>
    public Payout Pay(PassReward reward, bool isPremium, string level, string rowLevel)
    {
        var (name, amount) = reward;
        bool isBox = name.EndsWith("Lootbox", StringComparison.Ordinal);
        string side = isPremium ? "reward premium" : isBox ? "reward" : "reward simple";
        string reported = name is "BM1" or "BM2" or "CoinsManagers" ? rowLevel : level;
        var payout = Payout.From(new(Group, side, reported, isPremium ? "cash" : "free") { CoinsGroup = "battlePass" });

        if (ManagersOf(reward) is { } managers) payout.AddDrawnCards(managers, amount);
        else if (name is "LegendaryLootbox" or "TreesRareLootbox") payout.OpenBoxes(name, amount);
        else if (isBox) payout.AddHeldBoxes(name, amount);
        else if (name is "SkipTime1" or "SkipTime2" or "SkipTime3") payout.AddHeld(name, amount);
        else if (name is "BM1" or "BM2") payout.AddMaterial(name, amount);
        else if (name is "Hard") payout.AddCrystals(amount);
        else if (name is "CoinsManagers") payout.AddManagerCoins(amount);
        else payout.AddCards(name, amount);
        return payout;
    }

    /// <summary>Those whose cards a reward is drawn from; null for a reward of another kind.</summary>
    private string[]? ManagersOf(PassReward reward) => reward.Name switch
    {
        "CardManagersSales" => _sales.GetActiveSalesManagersStr,
        "CardManagersProduction" => _manufacturers.GetUnlockedManufacturerManagerStrArr,
        _ => null,
    };
}
