namespace Velmora.Game;

/// <summary>A lootbox and what each of its three stages may hold.</summary>
public sealed class LootboxData : IGDDDataTypeString
{
    public LootboxesType LootboxID;

    /// <summary>Cards in the whole box.</summary>
    public int MinCardsCount, MaxCardsCount;

    /// <summary>For each stage: kinds of loot, and how likely each is. "-" is nothing.</summary>
    public SerializableDictionary<string, float>[] LootChancePerStage = [];

    /// <summary>For each stage: numbers of cards, and how likely each is.</summary>
    public SerializableDictionary<int, float>[] ManagerChancePerStage = [];

    /// <summary>Minutes of income that a stage with money pays.</summary>
    public float SoftMod;
    public float ManagerCoinsMinMod, ManagerCoinsMaxMod;

    public string ID => LootboxID.ToString();
}
