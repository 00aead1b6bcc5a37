using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Raises his trees with the medals that the next tier leaves him.</summary>
internal sealed class TreesHabit : PlayerHabit
{
    [Inject] private ITrees _trees = null!;
    [Inject] private IPrestige _prestige = null!;

    public override void Act()
    {
        var trees = (TreeController)_trees;
        foreach (var tree in trees.All)
        {
            if (!tree.IsUpgradable(Math.Max(0, Game.Purse.Medals - _prestige.NextTierMedalCurrencyCost))) continue;

            trees.TryUpgrade(tree.ID);
            Player.Diary.NoteFirst("tree");
        }
    }
}
