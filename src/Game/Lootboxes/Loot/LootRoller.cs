/*
 * Turns the ID of a box into a filled LootboxInstance. Roll sends office boxes to RollModules,
 * which draws a set and then a module from it, and all others to RollStages, which fills the
 * stages in turn through DrawCard and then Append or TopUp. A Filling carries the loot and the
 * card count from stage to stage. Draws and their bookkeeping go through the shared
 * AdaptiveWeights, so a roll made only to look at a box would still shift later chances. The
 * injected services must be set before Roll is called.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Draws what lies in a box. It changes the weights and gives the player nothing.</summary>
internal sealed class LootRoller(LootboxesDataContainer data, AdaptiveWeights weights)
{
    /// <summary>
    /// Stages are numbered 0 to 2 for the row's methods, and the last one also enforces the minimum
    /// of cards, so a change here moves that check too.
    /// </summary>
    private const int StagesCount = 3;

    /// <summary>So many letters of a fragment's ID tell its blueprint.</summary>
    private const int BlueprintLetters = 6;

    /// <summary>Coins in the box of a new tier, for each point of the tier's income modifier.</summary>
    private const double CoinsOfNewTier = 80.4;

    [Inject] private IGetProductionIncome _income = null!;
    [Inject] private IIncomeMod _incomeMod = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ICardInventory _cards = null!;
    [Inject] private ISalesManagers _salesManagers = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private ITrees _trees = null!;

    /// <summary>
    /// The office table is asked first, and an ID that neither table knows throws. The soft reward
    /// is worked out once, before the stages, so each stage that pays soft pays the same amount.
    /// </summary>
    public LootboxInstance Roll(string id, LootboxActionBy actionBy)
    {
        if (data.OfficeLootboxes.TryGetValue(id) is { } office) return new(id, office.LootboxID, RollModules(office));
        var row = data.Lootboxes.TryGetValue(id) ?? throw new ArgumentException("Lootbox data determination went wrong for " + id);
        return new(id, row.LootboxID, RollStages(new Filling(row, SoftReward(row, actionBy))));
    }

    /// <summary>All that has a weight for the sake of a box.</summary>
    public IEnumerable<string> EntitiesOf(string id) => data.LootboxContents.TryGetValue(id) is { } contents
        ? contents.Pool.Select(static card => card.PossibleContent)
        : data.OfficeLootboxes[id].LootboxItems.SelectMany(static set => set.SetItems.Select(static item => item.EntityID).Prepend(set.NameSet));

    // ---------- things for the office ----------

    private static Candidate[] ModulesOf(PlayerOfficeLootboxDataItem set) =>
        [.. set.SetItems.Select(static item => new Candidate(item.EntityID, item.BaseWeight))];

    /// <summary>
    /// Adjust runs after each pick, so the second module of a box is already drawn with changed
    /// weights. With a base weight of 10 and a step of 2, a first pick leaves the module that came
    /// at 8 and the others of its set at 12.
    /// </summary>
    private OrderedDictionary<string, double> RollModules(PlayerOfficeLootboxData box)
    {
        var (loot, dropped) = (new OrderedDictionary<string, double>(), new HashSet<string>());
        Candidate[] sets = [.. box.LootboxItems.Select(static set => new Candidate(set.NameSet, set.WeightSet))];
        for (int i = 0; i < box.ModuleCount; i++)
        {
            string set = weights.DrawSurely(sets) ?? throw new InvalidOperationException("Office module set roll went wrong");
            var modules = ModulesOf(box.LootboxItems.First(row => row.NameSet == set));
            string module = weights.DrawSurely(modules) ?? throw new InvalidOperationException("Office module roll went wrong");
            weights.Adjust(modules, module, data.DynamicWeightsData.ModuleWeightMod);
            weights.Adjust(sets, set, data.DynamicWeightsData.ModuleWeightMod);
            dropped.UnionWith([set, module]);
            Add(loot, LootKeys.Of(LootKeys.OfficeModule, module), 1);
        }
        weights.CountBox(sets, dropped);
        // Only the sets that came have their remaining modules counted; modules of other sets keep
        // their counters. CountBox touches the counter alone, and the weight follows at the next
        // Adjust.
        weights.CountBox(box.LootboxItems.Where(set => dropped.Contains(set.NameSet)).SelectMany(ModulesOf), dropped);
        return loot;
    }

    // ---------- all other boxes ----------

    private double SoftReward(LootboxData row, LootboxActionBy actionBy) =>
        actionBy == LootboxActionBy.prestige && data.IsAccumulatedIncomeModForSoftInTest
            ? _incomeMod.IncomeModifier(GameLocation.Factory, _prestige.CurrentTier + 1) * CoinsOfNewTier
            : _income.ProductionIncome * Math.Max(row.SoftMod, 1);

    private OrderedDictionary<string, double> RollStages(Filling box)
    {
        for (int stage = 0; stage < StagesCount; stage++)
        {
            string kind = box.Row.GetRandomLoot(stage);
            // The draw comes before the check for the minimum, so in the last stage a card may be
            // drawn and its weight adjusted although TopUp then fills the stage with something
            // else.
            string? card = LootKeys.Cards.Contains(kind) ? DrawCard(box, kind) : null;
            if (stage == StagesCount - 1 && box.Cards < box.Row.MinCardsCount) TopUp(box);
            else Append(box, stage, kind, card);
        }
        weights.CountBox(CandidatesOf(box.Row.ID, LootKeys.ManagerCard), box.Dropped);
        weights.CountBox(CandidatesOf(box.Row.ID, LootKeys.Fragment), box.Dropped);
        // The base weight given here takes effect only for a tree that has no item yet; known
        // trees keep their present weight.
        weights.CountBox(CandidatesOf(box.Row.ID, LootKeys.TreeCard)
            .Select(tree => tree with { BaseWeight = data.DynamicWeightsData.BaseWeight }), box.Dropped);
        return box.Loot;
    }

    /// <summary>
    /// A manager or fragment draw may bring null, and Adjust then counts a miss for each candidate,
    /// so they all gain weight. For trees null means that there was no candidate.
    /// </summary>
    private string? DrawCard(Filling box, string kind)
    {
        var candidates = CandidatesOf(box.Row.ID, kind);
        string? card = kind == LootKeys.TreeCard
            ? weights.DrawSurely(candidates) : weights.Draw(candidates, includesEdge: kind == LootKeys.ManagerCard);
        weights.Adjust(candidates, card, data.LootboxContents[box.Row.ID].WeightMod);
        if (card is not null) box.Dropped.Add(card);
        return card;
    }

    /// <summary>
    /// The pool of a box is one list, and only the test chosen here picks out the cards of a kind.
    /// Kinds without an arm are tested as trees, so a new kind of card needs an arm here as well as
    /// a place in LootKeys.Cards.
    /// </summary>
    private Candidate[] CandidatesOf(string boxId, string kind)
    {
        Func<string, bool> canDrop = kind switch
        {
            LootKeys.ManagerCard => IsOfPark(boxId) ? _cards.CanDropParkManagerCards : _cards.CanDropManagerCards,
            LootKeys.Fragment => IsOfAvailableBlueprint,
            _ => _trees.CanDropTreeCards,
        };
        return [.. data.LootboxContents[boxId].Pool.Where(card => canDrop(card.PossibleContent))
            .Select(static card => new Candidate(card.PossibleContent, card.Weight))];
    }

    /// <summary>The manager of a blueprint begins like its fragments, and is none.</summary>
    private bool IsOfAvailableBlueprint(string id) => id.Contains('_') && id.Length >= BlueprintLetters
        && _workshop.AvailableBlueprints?.Any(blueprint => blueprint.StartsWith(id[..BlueprintLetters], StringComparison.Ordinal)) == true;

    /// <summary>A box that has fewer cards than it promises gets more of its first ones, or coins.</summary>
    private static void TopUp(Filling box)
    {
        // Keys stay in the order of their first adding, so this finds the earliest manager or
        // fragment card and passes over tree cards. With a minimum of 5 and 3 cards so far, it
        // gets 2 more.
        string? first = box.Loot.Keys.FirstOrDefault(static key => LootKeys.KindOf(key) is LootKeys.ManagerCard or LootKeys.Fragment);
        if (first is null) Add(box.Loot, LootKeys.Soft, box.SoftReward);
        else Add(box.Loot, first, box.Row.MinCardsCount - box.Cards);
    }

    /// <summary>
    /// LootKeys.Nothing matches no case and adds nothing, and so does a fragment or tree stage
    /// whose draw brought no card.
    /// </summary>
    private void Append(Filling box, int stage, string kind, string? card)
    {
        switch (kind)
        {
            case LootKeys.Soft: Add(box.Loot, kind, box.SoftReward); break;
            case LootKeys.Hard: Add(box.Loot, kind, box.Row.RandomCoinsMod); break;
            case LootKeys.ManagerCoins: Add(box.Loot, kind, ManagerCoins(box.Row)); break;
            case LootKeys.ManagerCard: AppendManagerCards(box, stage, card); break;
            case LootKeys.Fragment or LootKeys.TreeCard when card is not null: AppendOtherCards(box, stage, LootKeys.Of(kind, card)); break;
        }
    }

    /// <summary>
    /// Without an active sales manager for coins the modifier is 1. A modifier of 1.5, a row value
    /// of 3 and 5 coins for one order make 22.5, which is cut to 22.
    /// </summary>
    private double ManagerCoins(LootboxData row)
    {
        int ofOneOrder = _cityEvents.InEventCity ? data.ManagersCoins.EventFirstIntervalReward : data.ManagersCoins.FirstIntervalReward;
        double modifier = _salesManagers.GetActiveSalesManager(SaleManagerType.Coins)?.Modifier ?? 1;
        return Math.Floor(modifier * (row.RandomCoinsMod * ofOneOrder));
    }

    /// <summary>
    /// No manager, or a count of 0, turns the stage into soft coins, except in park and legendary
    /// boxes, where the stage stays empty.
    /// </summary>
    private static void AppendManagerCards(Filling box, int stage, string? manager)
    {
        int count = manager is null ? 0 : box.Row.GetManagerCardsCount(stage, box.Cards);
        if (count != 0)
        {
            box.AddCards(LootKeys.Of(LootKeys.ManagerCard, manager!), count);
        }
        else if (!IsOfPark(box.Row.ID) && box.Row.LootboxID != LootboxesType.LegendaryLootbox)
        {
            Journal.Log($"Got 0 cards for '{manager}', replacing to soft");
            Add(box.Loot, LootKeys.Soft, box.SoftReward);
        }
    }

    /// <summary>
    /// A count of 0 adds no coins in exchange, though the drawn card stays in Dropped and its
    /// weight has already been adjusted.
    /// </summary>
    private static void AppendOtherCards(Filling box, int stage, string key)
    {
        int count = box.Row.GetManagerCardsCount(stage, box.Cards);
        if (count == 0) return;
        if (box.Cards + count > box.Row.MaxCardsCount) count -= Math.Max(box.Cards - box.Row.MaxCardsCount, 1);
        box.AddCards(key, count);
    }

    /// <summary>
    /// Looks for the name anywhere in the ID, so variants with a city's name behind it count as
    /// park boxes too.
    /// </summary>
    private static bool IsOfPark(string boxId) => boxId.Contains(nameof(LootboxesType.PMLootbox), StringComparison.Ordinal);

    /// <summary>
    /// Stages that bring the same key are summed in one entry, which keeps its first place: soft
    /// 100 and soft 100 become soft 200.
    /// </summary>
    private static void Add(OrderedDictionary<string, double> loot, string key, double amount) => loot[key] = loot.GetValueOrDefault(key) + amount;

    /// <summary>A box while it is being filled.</summary>
    private sealed record Filling(LootboxData Row, double SoftReward)
    {
        public OrderedDictionary<string, double> Loot { get; } = [];

        /// <summary>All that was drawn, also what then found no room.</summary>
        public HashSet<string> Dropped { get; } = [];

        /// <summary>
        /// Counts manager, fragment and tree cards together, but no coins. TopUp bypasses it, which
        /// works because no stage follows.
        /// </summary>
        public int Cards { get; private set; }

        public void AddCards(string key, int count)
        {
            Cards += count;
            Add(Loot, key, count);
        }
    }
}
