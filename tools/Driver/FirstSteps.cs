using Velmora.Game;

namespace Velmora.Driver;

/// <summary>What many tests need to have happened before they begin.</summary>
public static class FirstSteps
{
    /// <summary>Gives a new factory an income.</summary>
    public static void BeginToEarn(GameDriver game)
    {
        game.Tap("field 1");
        game.Click($"{nameof(BerryGenerationPanelView)}/{nameof(AutoTapSoftMoneyButton)}");
        game.CloseWindows();
    }
}
