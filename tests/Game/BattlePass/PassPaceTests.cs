using static Velmora.Game.TaskTypesBP;

namespace Velmora.Game.Tests;

/// <summary>A whole season of the automatic player takes minutes (<c>Bench season</c>), so here a list of usual deeds stands in for it.</summary>
public sealed class PassPaceTests
{
    private const int SittingsADay = 4, OrdersASitting = 9;

    /// <summary>What the player does in a quarter of an hour: so many times, by so much.</summary>
    private static readonly (TaskTypesBP Kind, int Times, int Amount)[] Sitting =
    [
        (Return, 1, 1), (treesPick, 120, 1), (treesWater, 60, 1), (collectCoinsManagers, 1, 30), (collectCredits, 1, 100),
    ];

    /// <summary>What the player does about once a day.</summary>
    private static readonly TaskTypesBP[] Daily = [increaseManagers, increaseParkPrints, openSpecialDelivery, openSalesLootbox];

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void Four_sittings_a_day_finish_the_free_track_in_the_last_week(int advertsASitting)
    {
        using var game = new GameDriver(PassPlay.WithPass());
        var rules = game.Season.Data;
        int lastFreeLevel = game.BattlePass.Track.Levels.Count - 1, day = 1;

        for (; day <= rules.DurationInDays; day++)
        {
            for (int sitting = 0; sitting < SittingsADay; sitting++)
                PlaySitting(game.BattlePass, advertsASitting, endsWorkshopOrder: sitting % 2 == 0);
            Array.ForEach(Daily, kind => game.BattlePass.CheckTask(kind));
            if (game.Season.Level >= lastFreeLevel) break;
            game.Restart(away: PassPlay.Day);
        }

        Assert.InRange(day, rules.DurationInDays - 6, rules.DurationInDays);
    }

    private static void PlaySitting(BattlePassController pass, int adverts, bool endsWorkshopOrder)
    {
        void Do(TaskTypesBP kind, int times, int amount = 1)
        {
            for (int i = 0; i < times; i++) pass.CheckTask(kind, amount);
        }

        foreach (var (kind, times, amount) in Sitting) Do(kind, times, amount);
        Do(lookRewardADS, adverts);
        Do(openFreeLootbox, adverts / 2);
        Do(makeOrders, OrdersASitting);
        pass.AddPoints(OrdersASitting * pass.Season.Data.WarehouseOrderPoints);
        if (!endsWorkshopOrder) return;
        Do(makeOrdersWorkshop, 1);
        pass.AddPoints(pass.Season.Data.WorkshopOrderPoints);
    }
}
