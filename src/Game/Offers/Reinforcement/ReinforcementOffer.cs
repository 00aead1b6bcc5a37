/*
 * Turns the plain rewards of a variation into what the window and the banner show. Of sorts them
 * into managers and gifts, and Banner joins the two lists again, managers first.
 */
namespace Velmora.Game;

/// <summary>What a variation of the reinforcements shows: the managers whose cards it has, and the gifts on top.</summary>
public sealed record ReinforcementOffer(bool IsOdd, IReadOnlyList<(IManager Manager, Prize Cards)> Managers, IReadOnlyList<Prize> Gifts)
{
    public BannerLook Banner => new("Reinforcement.Campaign.head", "offer/campaign", IsOdd ? Tint.Pink : Tint.Blue)
    {
        Props = ("reward/lootbox", "currency/hard"),
        Rewards = [.. Managers.Select(static drawn => drawn.Cards).Concat(Gifts)],
        Deal = "Reinforcement.Campaign.deal",
    };

    public static ReinforcementOffer Of(
        int variation, IEnumerable<(string Reward, int Count)> rewards, ShopDataContainer data, Func<string, IManager?> findManager)
    {
        var prizes = new OfferPrizes(data, findManager);
        List<(IManager, Prize)> managers = [];
        List<Prize> gifts = [];
        foreach (var (reward, count) in rewards)
        {
            // A reward is a manager if findManager knows its id; boxes and currency, for which it
            // gives null, become gifts. Both lists keep the order of the rewards.
            if (findManager(reward) is { } manager) managers.Add((manager, prizes.Of(reward, count)));
            else gifts.Add(prizes.Of(reward, count));
        }
        return new(variation % 2 == 1, managers, gifts);
    }
}
