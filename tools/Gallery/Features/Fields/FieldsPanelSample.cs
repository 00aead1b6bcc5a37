/*
 * Fills the fields window with workers, fields and tree cards, then brings up the part that the
 * state names. Tabs and the tree choice are opened by clicking their own buttons in code, so the
 * click handlers have to be attached first.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The fields' window of a player who has two fields, or who begins.</summary>
internal static class FieldsPanelSample
{
    private static readonly string[] Kinds =
    [
        "Base_Tree", "Common_Tree", "Common_Tree_1", "Rare_Tree_1", "Rare_Tree_2", "Rare_Tree_3", "Rare_Tree_4",
        "Epic_Tree_1", "Epic_Tree_2", "Epic_Tree_3",
    ];

    /// <summary>
    /// Keeps the order of Kinds, on which the card states below depend.
    /// </summary>
    private static readonly TreeParametersData[] Trees =
        [.. Kinds.Select(static kind => new TreeParametersData { TreeID = kind, IconId = kind, IncomeMod = 1.6f, GrowthTime = 500 })];

    public static void Fill(BerryGenerationPanelView panel, string state)
    {
        SoftMoneyButton.OnSoftCurrencyChanged(9e4);
        FieldState[] fields = [new(Trees[0], 31, 8, 42, 540), new(Trees[1], 19, 13, 42, 500)];
        // "nobody" shows the first field alone with no workers; other states show both.
        if (state == "nobody") panel.Show(0, new(0, 15, 40, 1, 60, 4.9, 49), new(0, 15, 10, 1, 80, 3.5, 12), fields[..1], 1.5e4);
        else panel.Show(8223, new(6, 15, 38900, 4, 2.05e5, 708, 48.6f), new(15, 15, 0, 20, null, 265, 6.5f), fields, 1.5e4);
        panel.ShowTrees([.. Trees.Select(Card)], Phrase.Of("global.tooltip.field", Phrase.Time(500), 52, Phrase.Time(540), 60, Phrase.Time(540), 52));
        // Each handler captures its own id and field, so a click opens the choice for that field's
        // tree.
        foreach (var (id, field) in fields.Index()) panel.Fields[id].ChooseBushMenuButton.Clicked.Add(() => panel.TreeChoice.Open(id, field.Tree));

        if (state is "fields" or "tree choice") panel.Object.GetBelow<ActivateFieldsTabButton>()!.Get<Button>()!.OnClick(default);
        if (state is "trees") panel.Object.GetBelow<ActivateTreeTabButton>()!.Get<Button>()!.OnClick(default);
        // Relies on the handler added above to open the choice for the second field.
        if (state is "tree choice") panel.Fields[1].ChooseBushMenuButton.OnClick(default);
    }

    /// <summary>
    /// Rows 0 to 4 are available, 5 to 7 unavailable and the rest hidden: Rare_Tree_3 is the first
    /// unavailable one, Epic_Tree_2 the first hidden.
    /// </summary>
    private static BushUIViewData Card(TreeParametersData tree, int row) =>
        new(tree, row < 5 ? BushUIViewState.Available : row < 8 ? BushUIViewState.Unavailable : BushUIViewState.Hidden, "tooltip2.field");
}
