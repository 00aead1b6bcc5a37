using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What one claim of an offer pays. The player has each reward as soon as it is added; <see cref="Show"/> only shows them.</summary>
internal sealed class Payout
{
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IMiniGameTicketsCurrency _chestTickets = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private IManagerPointCurrency _managerCoins = null!;
    [Inject] private IAdSkipTickets _tickets = null!;
    [Inject] private IOffersCollector _held = null!;
    [Inject] private ILootboxes _lootboxes = null!;
    [Inject] private ICardInventory _cards = null!;
    [Inject] private IGetManager _managers = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IBattlePassPurchase _battlePass = null!;
    [Inject] private IDiceGame _diceGame = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private RewardEffectContainer _rewardEffects = null!;

    private readonly OrderedDictionary<string, double> _effects = [];
    private readonly List<LootboxInstance> _openedBoxes = [];

    /// <summary>Where the reports say that the rewards come from.</summary>
    public required PayoutSource Source { get; set; }

    /// <summary>A text for every reward, for the report of a purchase.</summary>
    public List<string> Content { get; } = [];

    public static Payout From(PayoutSource source) => EntryPoint.DirectInject(new Payout { Source = source });

    public void AddMoney(double amount)
    {
        _softCurrency.AddSoftCurrency(Source.Group, Source.Action, amount);
        Note("soft", amount);
    }

    public void AddChestTickets(int count)
    {
        _chestTickets.AddMiniGameTicketsCurrency(Source.Group, Source.Action, Source.By, count);
        Note("MinigameTickets", count);
    }

    public void AddCrystals(int count)
    {
        _hardCurrency.AddHardCurrency(Source.Group, Source.Action, Source.Object, count, Source.By);
        Note("hard", count, $"Hard{count}");
    }

    public void AddManagerCoins(int count)
    {
        _managerCoins.AddManagerPointCurrency(Source.CoinsGroup, Source.Action, Source.Object, count, Source.By, sendStats: true);
        Note("managercoins", count, $"CoinsManager{count}");
    }

    public void AddTickets(int count)
    {
        _tickets.AddTickets(count);
        _analytics.OnCouponGet(Source.By, "cascade offer", count);
        Note("adskipticket", count);
    }

    public void AddDice(int count)
    {
        _diceGame.CollectGameMoves(count);
        _analytics.OnDiceGameMoveCollect(Source.Group, Source.Action, Source.Object, count);
        Note("dicegamemove", count, $"Cubes{count}");
    }

    public void AddPassPoints(int count)
    {
        _battlePass.AddPoints(count);
        Note("battlepasspoints", count, $"RankBattlePass{count}");
    }

    /// <summary>A box or a time skip that waits in the shop until the player uses it.</summary>
    public void AddHeld(string offerId, int count)
    {
        _held.TryStackOffer(offerId, count);
        Note(offerId, count);
    }

    public void AddHeldBoxes(string id, int count)
    {
        AddHeld(id, count);
        ReportBoxes(id, count);
    }

    /// <summary>Boxes that the shop cannot keep.</summary>
    public void OpenBoxes(string id, int count)
    {
        ReportBoxes(id, count);
        var by = Source.By == "cash" ? LootboxActionBy.cash : LootboxActionBy.free;
        for (int i = 0; i < count; i++) _openedBoxes.Add(_lootboxes.Generate(id, by));
        Content.Add(id);
    }

    public void AddCards(string managerId, int count)
    {
        if (_managers.GetManagerByID(managerId) is null)
        {
            Skip(managerId);
            return;
        }
        _cards.CollectCards(managerId, count);
        Note("managerCard#" + managerId, count);
    }

    /// <summary>Each card goes to one of the managers, of whom there must be some.</summary>
    public void AddDrawnCards(IReadOnlyList<string> managerIds, int count)
    {
        for (int i = 0; i < count; i++) AddCards(managerIds.RandomElement(), 1);
    }

    /// <param name="reward">"BM1" or "BM2".</param>
    public void AddMaterial(string reward, int count)
    {
        bool isFirst = reward == "BM1";
        var material = isFirst ? ProductType.BuildMaterial1 : ProductType.BuildMaterial2;
        _workshop.AddPurchasedMaterials(material, count);
        _analytics.OnBuildingMaterial(true, Source.Group, Source.Action, Source.Object, isFirst ? count : 0, isFirst ? 0 : count);
        Note($"{material}", count, $"{reward}x{count}");
    }

    public void AddFragmentOf(string blueprintId)
    {
        string fragment = _workshop.GetRandomBlueprintFragment(blueprintId);
        _workshop.AddBlueprintFragment(blueprintId, fragment);
        Note("fragment#" + fragment, 1);
    }

    public void AddBlueprint(string blueprintId, int count)
    {
        _workshop.AddAllBlueprintFragments(blueprintId);
        Note(blueprintId.ToLowerInvariant(), count);
    }

    /// <summary>A card for what has been paid; equal rewards share one.</summary>
    public void Note(string effect, double count, string? content = null)
    {
        _effects[effect] = _effects.GetValueOrDefault(effect) + count;
        Content.Add(content ?? (count > 1 ? $"{effect}x{count}" : effect));
    }

    /// <summary>A reward that cannot be paid does not stop the others.</summary>
    public void Skip(string reward) => Log.EmptyTraceLog($"The reward \"{reward}\" of {Source.Action} cannot be paid and is left out");

    /// <summary>First the boxes open, then a card for each other reward comes up.</summary>
    public void Show(Action? afterBoxes = null, Action? onCompleted = null)
    {
        AutoSaver.SaveSoon();
        if (_openedBoxes.Count > 0) _lootboxes.MultipleOpening(_openedBoxes.ToArray(), null, ShowCards);
        else ShowCards();

        void ShowCards()
        {
            afterBoxes?.Invoke();
            _rewardEffects.EnableMultipleEffects(null, onCompleted, [.. _effects.Select(static effect => (effect.Value, effect.Key))]);
        }
    }

    private void ReportBoxes(string id, int count) => _analytics.OnLootboxAction(Source.Group, Source.Action, Source.Object, id, count, Source.By);
}

/// <summary>Where a reward comes from, in the words of the reports.</summary>
/// <param name="By">What the player gave for it: "free", "cash" or "adv".</param>
internal sealed record PayoutSource(string Group, string Action, string Object, string By = "cash")
{
    /// <summary>Manager coins are reported under a group of their own.</summary>
    public string CoinsGroup { get; init; } = "offer";
}
