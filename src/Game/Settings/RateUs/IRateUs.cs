namespace Velmora.Game;

/// <summary>Asks players how they like the game.</summary>
public interface IRateUs
{
    /// <summary>The player is never asked again.</summary>
    bool IsRateUsShowed { get; }

    /// <summary>The question comes as soon as no window is open and no lesson runs.</summary>
    void ShowRateUsWindow();
}
