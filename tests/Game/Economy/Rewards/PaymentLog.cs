using System.Globalization;
using System.Text.RegularExpressions;
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>Notes all that a payment does: what the player has more, what the reports say, the boxes that open, and the cards that come up.</summary>
internal sealed partial class PaymentLog
{
    private const string Cards = " cards";

    private static readonly string[] Reports =
    [
        nameof(IAnalyticsController.OnGoldAction), nameof(IAnalyticsController.OnManagerPoints), nameof(IAnalyticsController.OnPrestigeMedals),
        nameof(IAnalyticsController.OnMiniGameTickets), nameof(IAnalyticsController.OnBuildingMaterial), nameof(IAnalyticsController.OnCouponGet),
        nameof(IAnalyticsController.OnLootboxAction), nameof(IAnalyticsController.OnOfficeModuleAction),
        nameof(IAnalyticsController.OnDiceGameMoveCollect),
        nameof(IAnalyticsController.OnPurchaseGet),
    ];

    /// <summary>What changes beside the payment itself.</summary>
    private static readonly string[] Ignored = ["pig bank", "cases taken", "rewards of the pass"];

    private readonly List<string> _lines = [];
    private GameDriver? _game;

    /// <summary>Boxes are neither filled nor shown.</summary>
    public GameSetup Watch(GameSetup setup)
    {
        void NoteBox(object?[] call) => _lines.Add($"box {call[0]} by {call[1]}");
        var boxes = new StandIn<ILootboxes>()
            .Answer(it => it.Generate("", default), call =>
            {
                NoteBox(call);
                return new LootboxInstance();
            })
            .Instead(it => it.Open("", default, null, false), NoteBox)
            .Instead(it => it.MultipleOpening(default(LootboxInstance[])!, null, null), static call => ((Action?)call[2])?.Invoke());
        var analytics = new StandIn<IAnalyticsController>
        {
            Listener = (name, arguments) =>
            {
                if (Reports.Contains(name)) _lines.Add($"{name[2..]}({string.Join(", ", arguments.Select(Text))})");
            },
        };
        return setup.Replace(boxes).Replace(analytics);
    }

    /// <summary>One line with everything that happens until the last card has gone.</summary>
    public string Of(GameDriver game, string text, Action pay)
    {
        if (_game != game) (_game = game).FramePassed += NoteCard;
        Wait(game);
        _lines.Clear();
        var before = Owned(game);
        if (text == "FragmentPrints") TestHost.Draw(0, .2f, .4f, .6f, .8f, .95f); // three different ones
        pay();
        (string Key, double More)[] gained = [.. Owned(game)
            .Select(entry => (entry.Key, More: entry.Value - before.GetValueOrDefault(entry.Key))).Where(static entry => entry.More > 0)];
        var cards = gained.Where(static entry => entry.Key.EndsWith(Cards, StringComparison.Ordinal)).ToArray();
        string[] sums =
        [
            .. cards.Length > 0
                ? [$"cards of {string.Join(", ", cards.Select(static card => card.Key[..^Cards.Length]))} +{cards.Sum(static card => card.More)}"]
                : (string[])[],
            .. gained.Except(cards).Select(static entry => FormattableString.Invariant($"{entry.Key} +{entry.More:0.##}")),
        ];
        Wait(game);
        return $"{text}: {string.Join("; ", sums.Concat(_lines))}";
    }

    /// <summary>Until no card has come up for a while.</summary>
    private static void Wait(GameDriver game)
    {
        for (double quiet = 0; quiet < .7; quiet = QuietMoment.IsRewardShowing ? 0 : quiet + .1) game.Skip(.1);
    }

    private static SortedDictionary<string, double> Owned(GameDriver game)
    {
        var owned = new SortedDictionary<string, double>(StringComparer.Ordinal)
        {
            ["coupons"] = game.Get<IAdSkipTickets>().TicketCount,
            ["dice"] = game.Dice.GameMovesAmount,
            ["wood"] = game.Get<IWorkshop>().GetCollectedMaterialByType(ProductType.BuildMaterial1),
            ["bricks"] = game.Get<IWorkshop>().GetCollectedMaterialByType(ProductType.BuildMaterial2),
        };
        var all = Holdings.Now();
        foreach (string name in all.Names.Where(static name => !name.StartsWith("task ", StringComparison.Ordinal) && !Ignored.Contains(name)))
            owned[Plain(name)] = owned.GetValueOrDefault(Plain(name)) + all[name];
        return owned;
    }

    private static string Text(object? value) =>
        value is IEnumerable<string> all
            ? $"[{string.Join(", ", all.Select(Plain))}]"
            : Plain(Convert.ToString(value, CultureInfo.InvariantCulture) ?? "");

    /// <summary>Chance decides who gets a card and which thing is drawn: only their sort is noted.</summary>
    private static string Plain(string text) => Thing().Replace(Fragment().Replace(Manager().Replace(text, SortOf), "Print"), "thing");

    private static string SortOf(Match id) => EntryPoint.Controllers.Get<IGetManager>().GetManagerByID(id.Value) switch
    {
        null => id.Value,
        var manager when ManagerIds.IsOfWorkshop(manager.ID) => nameof(WorkshopManager),
        ManufacturerManager or TransportationManager or WarehouseStorageManager => "ProductionManager",
        var manager => manager.GetType().Name,
    };

    [GeneratedRegex(@"\w+(\.\w+)*\.[mM]anager(\.\w+)*")]
    private static partial Regex Manager();

    [GeneratedRegex(@"(Base)?Print\d*(_F_\d+)?")]
    private static partial Regex Fragment();

    [GeneratedRegex(@"(?<=officeModule#)\w+|\w+Recipe")]
    private static partial Regex Thing();

    private void NoteCard()
    {
        foreach (var card in _game!.Get<RewardEffectContainer>().Object.GetAllBelow<RewardEffect>().Where(static card => card.Object.ActiveInScene))
        {
            string name = Plain(card.CurrentRewardType), line = $"card {name}";
            if (name == card.CurrentRewardType) line += $" \"{string.Join(' ', Sight.TextsOf(card.Object)).Trim()}\"";
            if (!_lines.Contains(line)) _lines.Add(line);
            card.Complete();
        }
    }
}
