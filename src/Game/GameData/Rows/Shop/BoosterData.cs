namespace Velmora.Game;

/// <summary>A booster that is offered beside the factory from time to time.</summary>
public sealed class BoosterData : IGDDDataTypeString
{
    public string RewardedID = "";

    /// <summary>Seconds.</summary>
    public int EffectDuration;
    public ObjectArray<int> Condition = new();

    /// <summary>Seconds until it is offered again.</summary>
    public int ShowTimeAfterAccept, ShowTimeAfterReject;

    /// <summary>Seconds that the offer stands.</summary>
    public float TimeOnScreen;

    public BoosterData()
    {
    }

    /// <summary>A copy of a booster with other times; a time below 1 stays as it was.</summary>
    public BoosterData(BoosterData other, int effectDuration, int showTimeAfterAccept, int showTimeAfterReject, int timeOnScreen)
    {
        RewardedID = other.RewardedID;
        Condition = other.Condition;
        EffectDuration = effectDuration >= 1 ? effectDuration : other.EffectDuration;
        ShowTimeAfterAccept = showTimeAfterAccept >= 1 ? showTimeAfterAccept : other.ShowTimeAfterAccept;
        ShowTimeAfterReject = showTimeAfterReject >= 1 ? showTimeAfterReject : other.ShowTimeAfterReject;
        TimeOnScreen = timeOnScreen >= 1 ? timeOnScreen : other.TimeOnScreen;
    }

    public string ID => RewardedID;
}
