/*
 * Buys one thing of each kind and checks that a kill never separates the price from the purchase.
 * The disk is captured twice, right after the deal inside its frame and again after the frame;
 * each capture is put back during a kill, and the holdings of the restarted game are compared with
 * those noted before or after the deal.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class KilledDealTests
{
    private static readonly string[] Kinds =
    [
        "machine level", "vehicle", "manager level", "box for crystals", "free crystals", "worker",
        "pig bank", "booster", "case of a delivery", "rank of the pass", "reward of the pass", "blueprint level", "fountain", "box for credits",
    ];

    [Fact]
    public void Price_and_purchase_are_both_gone_after_a_kill_within_their_frame_and_both_there_after_it()
    {
        using var game = new GameDriver(new GameSetup { Tier = 3, Money = 1e9 }.Saved("workshop.stage", 3));
        game.Get<IGetManufacturer>().GetManufactureController(ManufacturingType.Recycling).PurchaseManufacturer(0, isFromEquipmentWindow: true);
        foreach (string kind in Kinds)
        {
            game.CloseWindows();
            var deal = Deal.Kinds[kind]().First();
            deal.Prepare();
            game.Host.Step();
            // Noted only after Prepare and a step, so that what the preparation changed counts as
            // owned before.
            var (before, after, midway) = (Holdings.Now(), Holdings.Now(), default(DiskMoment));
            Host.Post(() =>
            {
                deal.Make();
                (after, midway) = (Holdings.Now(), new DiskMoment());
            });
            game.Host.Step();
            var ended = new DiskMoment();
            // At least two differences, since a deal changes both what is paid and what is got.
            Assert.True(before.Differences(after).Length >= 2, $"No {kind} was bought.");

            game.Kill(meanwhile: midway!.PutBack);
            AssertOwns(before, kind);
            game.Kill(meanwhile: ended.PutBack);
            AssertOwns(after, kind);
        }
    }

    /// <summary>
    /// The kind stands on both sides so that a failure names it; no differences leave just the
    /// prefix.
    /// </summary>
    private static void AssertOwns(Holdings expected, string kind) =>
        Assert.Equal($"{kind}: ", $"{kind}: {string.Join(", ", expected.Differences(Holdings.Now()))}");
}
