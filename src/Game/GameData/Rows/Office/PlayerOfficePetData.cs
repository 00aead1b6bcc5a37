namespace Velmora.Game;

/// <summary>A pet and what it waits for in each place of the office: a rarity, or a certain piece of equipment.</summary>
public sealed class PlayerOfficePetData : IGDDDataTypeString
{
    public string PetID = "", Condition1 = "", Condition2 = "", Condition3 = "", Condition4 = "", Condition5 = "", Condition6 = "";

    public string ID => PetID;

    public string[] GetAllConditions() => [Condition1, Condition2, Condition3, Condition4, Condition5, Condition6];
}
