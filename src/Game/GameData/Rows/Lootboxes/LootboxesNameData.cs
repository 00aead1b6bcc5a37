namespace Velmora.Game;

/// <summary>A kind of lootbox.</summary>
public sealed class LootboxesNameData : IGDDDataTypeString
{
    public LootboxesType Name;

    public string ID => Name.ToString();
}
