/*
 * Turns the tree table into cards for the panel and carries the player's choice from a click to a
 * field. RefreshBushUIViews asks CardOf for each tree's card, which follows one rule in event
 * cities and another in the factory. The pending choice is kept in _currentBushModelData: opening
 * the popup sets it to the field's present tree, a click replaces it, and confirming plants it on
 * the field selected in the panel.
 */
namespace Velmora.Game;

/// <summary>Which trees the player can choose for a field.</summary>
public sealed partial class BrigadesCoordinationController
{
    /// <summary>
    /// AddStubs fills up to this number: 12 trees in the table get 4 hidden stubs, and 16 or more
    /// get none.
    /// </summary>
    private const int TreePlaces = 16;

    private TreeParametersData? _currentBushModelData;

    /// <summary>Renews the cards of the trees.</summary>
    private void RefreshBushUIViews()
    {
        if (_berryGenerationView is not { } panel) return;
        foreach (var tree in _gameData.TreesData)
            if (CardOf(tree) is { } card) panel.RefreshBushUIView(card);
        panel.SortTrees();
    }

    private BushUIViewData? CardOf(TreeParametersData tree) => _cityEvents.InEventCity ? CardInEventCity(tree) : CardInFactory(tree);

    private BushUIViewData? CardInEventCity(TreeParametersData tree)
    {
        // A negative condition gives no card at all, and RefreshBushUIViews passes over the null.
        if (tree.EventUnlockCondition < 0) return null;
        // The condition counts owned fields from zero. With condition 1 and one field the card is
        // locked and its text names field 2; with two fields it is available.
        return tree.EventUnlockCondition < Fields.Count
            ? new(tree, BushUIViewState.Available) : new(tree, BushUIViewState.Unavailable, "choose.trees.events", $"{tree.EventUnlockCondition + 1}");
    }

    private BushUIViewData CardInFactory(TreeParametersData tree)
    {
        // A tree for tier 3 is locked but named at tier 2 (missing 1) and hidden at tier 1
        // (missing 2). Zero or less goes on to the checks below.
        int missing = tree.PrestigeCondition - _prestigeController.CurrentTier;
        if (missing == 1) return new(tree, BushUIViewState.Unavailable, "tooltip1.field", $"prestige.name.{tree.PrestigeCondition}.prestige");
        if (missing > 1) return new(tree, BushUIViewState.Hidden, "tooltip.field");
        if (tree.TreeID.Contains("Base", StringComparison.Ordinal) || tree.TreeID.Contains("Common", StringComparison.Ordinal)) return new(tree, BushUIViewState.Available);
        var state = _trees.GetBushUIViewState(tree.TreeID);
        return new(tree, state, state switch
        {
            BushUIViewState.Available => "",
            BushUIViewState.Unavailable => "tooltip2.field",
            BushUIViewState.Hidden => "tooltip.field",
            _ => throw new ArgumentOutOfRangeException(nameof(tree), state, "There is no such card."),
        });
    }

    private void AddStubs(BerryGenerationPanelView panel)
    {
        if (_cityEvents.InEventCity) return;
        for (int i = _gameData.TreesData.Length; i < TreePlaces; i++) panel.CreateStub(new(null, BushUIViewState.Hidden, "tooltip.field"));
    }

    /// <summary>The choice begins at the tree that grows there, whatever was clicked for another field.</summary>
    private void OnTreeSelectionPopupOpen(int field)
    {
        _currentBushModelData = Fields[field].CurrentTreeParameters;
        _berryGenerationView!.SetFieldCurrentTree(_currentBushModelData.TreeID);
    }

    /// <summary>
    /// An empty id means the first tree. When FindTree gives null, confirming changes nothing.
    /// </summary>
    private void BushUIViewSelected(string treeId) =>
        _currentBushModelData = treeId.Length == 0 ? _gameData.TreesData[0] : _gameData.FindTree(treeId);

    /// <summary>The player has confirmed the tree that was clicked last.</summary>
    private void SetTreesOnField()
    {
        if (_currentBushModelData is not { } tree) return;
        Fields[_berryGenerationView!.CurrentSelectedField].UpdateBushModels(tree);
        UpdateUI();
    }

    /// <summary>How long an ordinary, a rare and an epic tree take.</summary>
    private string ExplainTrees()
    {
        // The order of the kinds fixes the order of the six values in the text: growth time, then
        // collect time, for the first tree found of each kind.
        var kinds = ((string[])["Common", "Rare", "Epic"]).Select(kind => Array.Find(_gameData.TreesData, tree => tree.TreeID.Contains(kind, StringComparison.Ordinal))!);
        return LocalizationController.Localize("global.tooltip.field", [.. kinds.SelectMany(static tree => new object[] { tree.GrowthTime, tree.CollectTime })])!;
    }
}
