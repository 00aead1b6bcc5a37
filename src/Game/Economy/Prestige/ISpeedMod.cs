namespace Velmora.Game;

/// <summary>Multiplies how fast everything works.</summary>
public interface ISpeedMod
{
    /// <summary>Production times are divided by it.</summary>
    float SpeedModifier { get; }

    /// <summary>The booster is on.</summary>
    bool SpeedModeState { get; }

    /// <summary>Lets the time of the whole game run faster.</summary>
    void SetTimeScale(float scale);

    void SetActiveSpeedUpBooster(bool value);

    void SetOnSpeedModChange(Action callback);

    void InvokeOnSpeedModChange();
}

public static class SpeedModExtensions
{
    /// <summary>What times of work are divided by: while the game stands still, the usual speed counts.</summary>
    public static float WorkingSpeed(this ISpeedMod speed) => speed.SpeedModifier is > 0 and var running ? running : 1;
}
