namespace Velmora.Game;

/// <summary>How one kind of tree grows on the berry fields, and what it pays.</summary>
public sealed class TreeParametersData : IGDDDataTypeString
{
    public string TreeID = "";

    /// <summary>Seconds.</summary>
    public int GrowthTime, CollectTime;
    public float IncomeMod;
    public int CollectMod, PrestigeCondition;
    public string IconId = "";

    /// <summary>Negative for trees that no event city shows.</summary>
    public int EventUnlockCondition;

    /// <summary>The fields of an event city that begin with this tree, from 0.</summary>
    public ObjectArray<int> EventFieldDefaults = new();

    public string ID => TreeID;
}
