using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Raises trees with the medals that the next tier does not cost.</summary>
internal sealed class TreesHabit : PlayerHabit
{
    [Inject] private ITrees _trees = null!;
    [Inject] private IPrestige _prestige = null!;

    /// <summary>The medals are enough for any tree's next level, and only cards are missing.</summary>
    public bool LacksCards => Trees.All.All(tree => tree.MedalCost <= SpareMedals);

    /// <summary>What the next tier does not cost.</summary>
    public int SpareMedals => Math.Max(0, Game.Purse.Medals - _prestige.NextTierMedalCurrencyCost);

    private TreeController Trees => (TreeController)_trees;

    public override void Act()
    {
        foreach (var tree in Trees.All)
        {
            if (!tree.IsUpgradable(SpareMedals) || !Hands.TryAct()) continue;

            Trees.TryUpgrade(tree.ID);
            Player.Diary.NoteFirst("tree");
        }
    }
}
