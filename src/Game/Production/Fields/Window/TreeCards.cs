namespace Velmora.Game;

/// <summary>Tells which trees the player can choose for a field, and why not the others.</summary>
internal sealed class TreeCards(BerryGenerationDataContainer data, ICityEvents cityEvents, IPrestige prestige, ITrees trees)
{
    /// <summary>The factory's choice has so many places, also for trees that are still to come.</summary>
    private const int Places = 16;

    private static readonly BushUIViewData Stub = new(null, BushUIViewState.Hidden, "tooltip.field");

    /// <summary>
    /// How long the first of the ordinary, the rare and the epic trees take to grow and to be picked; empty when one is missing, and in a city,
    /// which has no rare ones.
    /// </summary>
    public Phrase Help => !cityEvents.InEventCity && (First("Common"), First("Rare"), First("Epic")) is ({ } common, { } rare, { } epic)
        ? Phrase.Of("global.tooltip.field", Phrase.Time(common.GrowthTime), common.CollectTime,
            Phrase.Time(rare.GrowthTime), rare.CollectTime, Phrase.Time(epic.GrowthTime), epic.CollectTime)
        : default;

    /// <summary>In the order of the table, then the empty places.</summary>
    /// <param name="fields">How many the player has.</param>
    public IEnumerable<BushUIViewData> All(int fields) => cityEvents.InEventCity
        ? data.TreesData.Where(static tree => tree.EventUnlockCondition >= 0).Select(tree => InEventCity(tree, fields))
        : data.TreesData.Select(InFactory).Concat(Enumerable.Repeat(Stub, Math.Max(Places - data.TreesData.Length, 0)));

    private static BushUIViewData InEventCity(TreeParametersData tree, int fields) => tree.EventUnlockCondition < fields
        ? new(tree, BushUIViewState.Available)
        : new(tree, BushUIViewState.Unavailable, Phrase.Of("choose.trees.events", tree.EventUnlockCondition + 1));

    private BushUIViewData InFactory(TreeParametersData tree)
    {
        int missing = tree.PrestigeCondition - prestige.CurrentTier;
        if (missing == 1)
            return new(tree, BushUIViewState.Unavailable, Phrase.Of("tooltip1.field", Phrase.Of($"prestige.name.{tree.PrestigeCondition}.prestige")));
        if (missing > 1) return Stub with { Data = tree };
        if (Is(tree, "Base") || Is(tree, "Common")) return new(tree, BushUIViewState.Available);
        return trees.GetBushUIViewState(tree.TreeID) switch
        {
            BushUIViewState.Available => new(tree, BushUIViewState.Available),
            BushUIViewState.Unavailable => new(tree, BushUIViewState.Unavailable, "tooltip2.field"),
            _ => Stub with { Data = tree },
        };
    }

    private TreeParametersData? First(string kind) => Array.Find(data.TreesData, tree => Is(tree, kind));

    private static bool Is(TreeParametersData tree, string kind) => tree.TreeID.Contains(kind, StringComparison.Ordinal);
}
