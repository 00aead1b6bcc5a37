namespace Velmora.Game;

/// <summary>Asks players how they like the game.</summary>
public interface IRateUs
{
    /// <summary>The player is never asked again.</summary>
    bool IsRateUsShowed { get; }

    /// <summary>The question comes as soon as the screen is free.</summary>
    void ShowRateUsWindow();
}
