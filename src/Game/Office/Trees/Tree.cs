namespace Velmora.Game;

/// <summary>One kind of tree: the level and the cards that the player has of it.</summary>
public sealed class Tree(TreeData data, TreeSnapshot snapshot)
{
    /// <summary>Stands for all of them.</summary>
    public const string AnyIcon = "field/Base_Tree.ripe";

    public TreeData Data => data;
    public TreeSnapshot Snapshot => snapshot;
    public string ID => data.Name;
    public string Icon => IconOf(data.IconId);
    public Rarity Look => (Rarity)data.Rarity;

    /// <summary>0 until it is unlocked.</summary>
    public int Level => snapshot.Level;

    public int Cards => snapshot.CardsCount;
    public bool IsMaximumLevel => Level >= data.MaximumLevel;
    public int CardCost => data.UpgradeCardCostAtLevel(Level);
    public int MedalCost => data.UpgradeMedalsCostAtLevel(Level);
    public float Effect => data.ValueEffectAtLevel(Level);

    /// <summary>How far its cards reach towards the next level; 1 at the top.</summary>
    public float CardShare => CardCost == 0 ? 1 : Math.Clamp(Cards / (float)CardCost, 0, 1);

    public BushUIViewState State => Level > 0 ? BushUIViewState.Available : Cards > 0 ? BushUIViewState.Unavailable : BushUIViewState.Hidden;

    public static string IconOf(string iconId) => $"field/{iconId}.ripe";

    public bool IsUpgradable(int medals) => CardCost != 0 && Cards >= CardCost && medals >= MedalCost;

    public void Clear() => (snapshot.Level, snapshot.CardsCount) = (0, 0);
}
