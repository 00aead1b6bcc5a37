namespace Velmora.Game;

/// <summary>The tasks of the day that one tier offers.</summary>
public sealed class DailyTaskData : IGDDDataTypeInt
{
    public int PrestigeID;
    public DailyTaskType[] Tasks = [];

    public int ID => PrestigeID;
}

/// <summary>One task of the day.</summary>
public sealed class DailyTaskType
{
    public int TaskNumber;
    public TaskInitType TaskInitType;
    public string Object = "", MainAction = "";

    /// <summary>How far it goes.</summary>
    public double Levels;
    public string RewardType1 = "";
    public double Reward1;
    public string RewardType2 = "";
    public double Reward2;
    public string RewardType3 = "";
    public double Reward3;
}
