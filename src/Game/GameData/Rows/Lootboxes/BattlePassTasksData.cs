namespace Velmora.Game;

/// <summary>A task of the season's pass.</summary>
public sealed class BattlePassTasksData : IGDDDataTypeString
{
    public string TaskNumber = "";
    public TaskTypesBP TaskType;

    /// <summary>How far it goes.</summary>
    public int Progression;

    /// <summary>Points of the pass.</summary>
    public int Reward, NumberRepeat;

    public string ID => TaskNumber;
}
