namespace Velmora.Game;

/// <summary>Presses a button again and again while a finger rests on it.</summary>
public interface IAutoTap
{
    /// <summary>A finger has rested on a button and was not lifted since.</summary>
    bool IsTapping { get; }

    /// <summary>Called in every frame in which a finger rests on a button.</summary>
    void OnTap(AutoTapSoftMoneyButton button);

    void OnPointerUp();
}
