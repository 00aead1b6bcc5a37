namespace Velmora.Game;

/// <summary>A reward for so many points in one week.</summary>
public sealed class WeeklyTaskData : IGDDDataTypeInt
{
    public int Number, RequiredWeekPoint;
    public string RewardType1 = "";
    public double Reward1;
    public string RewardType2 = "";
    public double Reward2;

    public int ID => Number;
}
