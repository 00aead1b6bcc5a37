using Velmora.Driver;
using static Velmora.Game.Tests.ParkPlay;

namespace Velmora.Game.Tests;

public sealed class ParkNextStepTests
{
    private const string Second = "Print2", Box = "PMLootboxPark", Step = nameof(ParkNextStepView);

    [Fact]
    public void The_next_step_names_its_time_sends_home_meanwhile_and_then_leads_to_the_shop()
    {
        using var game = new GameDriver(Open().Sheet<ShopOfferData>("Decoration1", static row => row.Price = 1e6f));
        game.EnterPark();
        game.Automate();
        game.Pass(2);
        game.Get<IParkCityTradePosts>().ClearTimer(First, 60);
        game.Pass(2);
        Assert.Contains(game.Texts(Step), static text => text.StartsWith("Next: Park box in ", StringComparison.Ordinal));
        game.Get<IParkSoftCurrency>().AddParkSoftCurrency(game.Get<IShop>().Data.Offers[Box].Price);
        game.Pass(1.5);
        game.Click($"{Step}/next step");
        game.Until(() => game.Window is ShopWindow);
        game.CloseWindows();

        var credits = game.Get<IParkSoftCurrency>();
        credits.ParkSoftCurrencyPurchase("", "", "", credits.ParkSoftBalance);
        game.Pass(1.5);
        game.Click($"{Step}/next step");
        Assert.False(game.Get<IParkCityState>().IsParkActive);
    }

    [Theory]
    [InlineData(3, true, First)]
    [InlineData(2.1, false, First, Second)]
    public void The_first_ten_minutes_in_the_park_always_have_something_to_take_or_to_buy(double minutes, bool watchesAdvert, params string[] built)
    {
        using var game = new GameDriver(Open(tier: 4));
        game.PermitTradePosts(built);
        game.HireFirstParkManager();
        game.Purse.ManagerCoins = 300;
        game.EnterPark();
        if (watchesAdvert) ((AdCampaignController)game.Get<IAdCampaignsHolder>().AdCampaignAt(GameLocation.Park)!).OnAdWatched();
        var posts = game.Get<IParkCityTradePosts>();
        var fountains = game.Get<IParkDecoration>();
        var steps = new List<(double Minute, string What)>();
        for (int second = 0; second < 1200; second++)
        {
            if (Next() is { } what) steps.Add((second / 60d, what));
            game.Skip(1);
            game.CloseWindows();
        }
        double longest = steps.Where(static step => step.Minute < 10).Zip(steps.Skip(1), static (step, next) => next.Minute - step.Minute).Max();
        Assert.True(longest <= minutes, string.Join('\n', steps.Select(static step => $"{step.Minute:0.0} {step.What}")));

        string? Next()
        {
            foreach (string id in built)
            {
                var card = posts.GetTradePostCard(id)!;
                if (card.Post.CanBeBuilt || card.Post is { IsRewardReady: true, IsCollectionAutomated: false })
                {
                    posts.ParkTradePostViewTapHandler(id);
                    return $"{id}: tapped";
                }
                if (ManagerPanel.CallsForAttention(card.Post.Manager!))
                {
                    game.Get<IParkManagers>().TryUpgradeParkManager(id);
                    return $"{id}: manager {card.Post.Manager!.Level}";
                }
                if (!card.CanUpgrade) continue;
                posts.UpgradeTradePost(id);
                return $"{id}: level {card.Post.Level}";
            }
            var forSale = Enumerable.Range(1, 4).Select(ParkDecorations.IdOf).Where(id => !fountains.IsDecorationPurchased(id));
            foreach (string id in forSale.Take(1).Append(Box))
            {
                if (game.Credits < game.Get<IShop>().Data.Offers[id].Price) continue;
                game.Get<IShopController>().OnProductPurchase(id);
                return id;
            }
            return null;
        }
    }
}
