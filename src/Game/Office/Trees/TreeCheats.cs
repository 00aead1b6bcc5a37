/*
 * Builds the debug tab that changes one chosen tree or all of them. The selector sets _selected,
 * and the single-tree buttons read it when pressed, so they act on the latest choice. Levels and
 * cards change through TreeController or directly on the Tree, while what stands in the fields
 * goes through IBrigadesController. After each button the stats label is written again.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The trees' tab of the debug menu.</summary>
internal sealed class TreeCheats(TreeController trees, IBrigadesController brigades)
{
    private const int Cards = 50;

    private static readonly Colour Red = new(255, 0, 0);

    /// <summary>
    /// Needs at least one tree, or the constructor throws; TreeController checks the count before
    /// it creates this class.
    /// </summary>
    private Tree _selected = trees.All[0];
    /// <summary>
    /// Null until the label hands over its writer; ShowStats does nothing before that.
    /// </summary>
    private Action<string>? _writeStats;

    public void Register(IAddCheatTab cheats)
    {
        cheats.RegisterTab(new CheatTab("Trees",
            new SelectorCheatItem("Tree", [.. trees.All.Select(static tree => tree.ID)], Select, _selected.ID),
            Button("Add level", () => trees.UpgradeLevel(_selected.ID), NiceColors.green),
            Button("Add 50 cards", () => trees.CollectCards(_selected.ID, Cards), NiceColors.green),
            Button("Reset tree", ResetTree, Red),
            Button("Set all trees to", () => brigades.CheatSetTrees(_selected.ID), NiceColors.orange),
            Button("Set default", () => brigades.CheatSetTrees(""), NiceColors.orange),
            new LabelCheatItem("Stats", write => _writeStats += write),
            Button("<b><i>Reset all", () => ForAll(static tree => tree.Clear()), NiceColors.darkRed),
            Button("<b><i><color=#F8EFBA>Add level all", () => ForAll(tree => trees.UpgradeLevel(tree.ID)), NiceColors.blue),
            new SelectorCheatItem("State", Enum.GetNames<BerryBushState>(), state => brigades.CheatSetState(Enum.Parse<BerryBushState>(state)), "",
                ResetOptionsOnCallback: true)));
        // Levels and cards also change through play while the menu is shut, so the label is
        // refreshed on opening.
        cheats.AddOnOpenCheatsWindowCallback(ShowStats);
    }

    /// <summary>
    /// Joins two delegates that run in order, so the stats are read after the action has changed
    /// the tree.
    /// </summary>
    private ButtonCheatItem Button(string name, Action act, Colour colour) => new(name, act + ShowStats, colour);

    private void Select(string id)
    {
        _selected = trees.All.First(tree => tree.ID == id);
        ShowStats();
    }

    private void ResetTree()
    {
        _selected.Clear();
        // Clear only changes the snapshot in memory, unlike UpgradeLevel and CollectCards, which
        // save by themselves.
        trees.Save();
    }

    private void ForAll(Action<Tree> act)
    {
        foreach (var tree in trees.All) act(tree);
    }

    private void ShowStats() => _writeStats?.Invoke($"level {_selected.Level}\ncards {_selected.Cards}");
}
