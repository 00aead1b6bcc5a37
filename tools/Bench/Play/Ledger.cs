using Velmora.Driver;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>Where the currencies of a game came from and where they went, by the game's own reports.</summary>
internal sealed class Ledger
{
    private readonly List<(string Currency, bool IsGain, string Reason, int Amount)> _entries = [];

    public StandIn<IAnalyticsController> Reports { get; } = new();

    /// <summary>
    /// Coupons and boxes have no direction in their reports and are entered as gains. Building
    /// material has two amounts, which become one entry: 30 and 12 are entered as 42.
    /// </summary>
    private IEnumerable<(string, bool, string, int)> NewEntries =>
    [
        .. Reports.Calls(it => it.OnGoldAction(default, "", "", "", 0, "")).Select(static call => Entry("crystals", call)),
        .. Reports.Calls(it => it.OnManagerPoints("", "", "", "", 0, "")).Select(static call => Entry("manager coins", call)),
        .. Reports.Calls(it => it.OnPrestigeMedals("", "", "", "", 0)).Select(static call => Entry("medals", call)),
        .. Reports.Calls(it => it.OnParkCreditsAction(default, "", "", "", 0)).Select(static call => Entry("park credits", call)),
        .. Reports.Calls(it => it.OnMiniGameTickets("", "", "", "", 0)).Select(static call => Entry("chest tickets", call)),
        .. Reports.Calls(it => it.OnBuildingMaterial(false, "", "", "", 0, 0))
            .Select(static call => ("wood and bricks", (bool)call[0]!, $"{call[1]}", (int)call[4]! + (int)call[5]!)),
        .. Reports.Calls(it => it.OnCouponGet("", "", 0)).Select(static call => ("coupons", true, $"{call[1]}", (int)call[2]!)),
        .. Reports.Calls(it => it.OnLootboxAction("", "", "", "", 0, "")).Select(static call => ("boxes", true, $"{call[0]}", (int)call[4]!)),
    ];

    /// <summary>Enters what was reported since the last time.</summary>
    public void Update()
    {
        _entries.AddRange(NewEntries);
        // Must come after the entries are added, as those are read from the calls. Without it the
        // next Update would enter the same calls twice.
        Reports.ForgetCalls();
    }

    public void Write()
    {
        Update();
        foreach (var side in _entries.GroupBy(static entry => (entry.Currency, entry.IsGain)))
        {
            // Sums are long, so many int amounts cannot overflow. A reason that brought 30 and
            // later 20 shows once, as 50, ahead of one that brought 40.
            var reasons = side.GroupBy(static entry => entry.Reason, static entry => (long)entry.Amount)
                .Select(static reason => (Name: reason.Key, Sum: reason.Sum()))
                .OrderByDescending(static reason => reason.Sum).ToArray();
            Console.WriteLine($"{side.Key.Currency} {(side.Key.IsGain ? "got" : "spent")} {reasons.Sum(static reason => reason.Sum)}: "
                + string.Join(", ", reasons.Select(static reason => $"{reason.Name} {reason.Sum}")));
        }
    }

    /// <summary>Most reports begin with the direction and the reason, and have the amount in the fifth place.</summary>
    private static (string, bool, string, int) Entry(string currency, object?[] call) =>
        (currency, call[0] is GoldAction.Get or "get", $"{call[1]}", (int)call[4]!);
}
