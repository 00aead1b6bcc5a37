namespace Velmora.Game;

/// <summary>A lootbox with what lay in it.</summary>
public sealed class LootboxInstance
{
    public string ID = "";
    public LootboxesType LootboxID;

    /// <summary>Keys and amounts of the rewards, each key once.</summary>
    public List<KeyValuePair<string, double>> Loot = [];
}
