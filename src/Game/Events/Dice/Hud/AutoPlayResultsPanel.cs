using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells what a run of auto-play has brought, page by page.</summary>
[Window]
public sealed partial class AutoPlayResultsPanel : PanelBase
{
    private const int GridRowSize = 4;

    private RewardTile[] _tiles = [];
    private TextLabel _gameMovesSpentText = null!, _lapsCompletedText = null!;
    private Pager _pager = null!;
    private Button _okButton = null!;
    private Prize[] _prizes = [];

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _okButton.Clicked.Add(Close);
        _pager.Turned.Add(ShowPage);
    }

    public void ShowAutoPlayResults(DiceWinnings winnings)
    {
        _gameMovesSpentText.Say(Phrase.Plain("{0} {1}{2}", Phrase.Of("diceroll.result.autostart"), DiceGameUILayout.MoveSprite, winnings.Moves));
        _lapsCompletedText.Say(Phrase.Plain("{0} <sprite=\"DICE_GAME_Rounds\" index=0>{1}", Phrase.Of("circules.result.autostart"), winnings.Laps));
        _prizes = Array.ConvertAll(winnings.Rewards, static reward => Prize.Of(reward.Key[(reward.Key.IndexOf('#') + 1)..], reward.Amount));
        _pager.Begin(_prizes.Length, GridRowSize);
        Activate();
    }

    private void ShowPage() => _tiles.ShowEach(_pager.Cut(_prizes), static (tile, prize) => tile.Show(prize));
}
