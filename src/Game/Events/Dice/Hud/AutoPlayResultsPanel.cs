/*
 * Shows in a window what an auto-play run spent and won. Initialize registers the panel and lets
 * its button close it; ShowAutoPlayResults then refills it for a finished run.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells what a run of auto-play has brought.</summary>
[Window]
public sealed partial class AutoPlayResultsPanel : PanelBase
{
    private TextLabel _gameMovesSpentText = null!, _lapsCompletedText = null!;
    private LootOverview _winnings = null!;
    private Button _okButton = null!;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _okButton.Clicked.Add(Close);
    }

    /// <summary>
    /// The texts and the list are replaced before Activate, so the panel doesn't open with the
    /// figures of an earlier run.
    /// </summary>
    public void ShowAutoPlayResults(DiceWinnings winnings)
    {
        _gameMovesSpentText.Say(Phrase.Plain("{0} {1}{2}", Phrase.Of("diceroll.result.autostart"), DiceGameUILayout.MoveSprite, winnings.Moves));
        _lapsCompletedText.Say(Phrase.Plain("{0} <sprite=\"DICE_GAME_Rounds\" index=0>{1}", Phrase.Of("circules.result.autostart"), winnings.Laps));
        _winnings.Show(Array.ConvertAll(winnings.Rewards, static won => EventPrizes.LookOf(won.Reward, won.Amount)));
        Activate();
    }
}
