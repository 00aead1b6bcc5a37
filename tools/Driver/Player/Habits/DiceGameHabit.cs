/*
 * Each turn makes one move in the dice game, or opens it when there is something to roll and no
 * window is in the way. The wish for a free roll is settled first, since both opening and staying
 * depend on it. While the game is active the habit takes all attention.
 */
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Rolls all dice in an event's city, several by auto-play, and takes the rolls that are given for adverts.</summary>
internal sealed class DiceGameHabit : PlayerHabit
{
    private const string FreeRoll = "free roll";
    private const double MinutesBetweenAdverts = 15;

    [Inject] private IDiceGame _diceGame = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;

    private bool _wantsFreeRoll;

    public override HabitTurn When => HabitTurn.First;

    public override bool TakesAllAttention => DiceGameController.IsGameActive;

    private DiceGameController Dice => (DiceGameController)_diceGame;

    private bool HasMoves => Dice.GameMovesAmount > 0 || Dice.IsSuperGameActive;

    private bool CanRoll => HasMoves || _wantsFreeRoll;

    public override void Act()
    {
        if (!_cityEvents.InEventCity || _tutorial.IsShowingTutorial || QuietMoment.IsRewardShowing || Dice.IsMoveInProgress || !Hands.AreFree) return;
        // A granted advert is remembered until it is watched, so TryAdvert is not asked again
        // meanwhile; the wish lapses once no free roll is left.
        _wantsFreeRoll = Dice.HasFreeRoll && (_wantsFreeRoll || Hands.TryAdvert(FreeRoll, MinutesBetweenAdverts));
        if (DiceGameController.IsGameActive) Play();
        else if (CanRoll && Game.Window is null && _cityEvents.IsCurrentEventStartTutorialCompleted && Hands.TryAct()) _diceGame.ShowGame();
    }

    private void Play()
    {
        Hands.Act();
        Player.Diary.NoteFirst("dice game");
        // The order matters: an open window is closed before anything else, and the game is left
        // only when neither moves nor a wanted advert remain. One move or a super game is rolled
        // by hand, two or more moves by auto-play.
        if (Game.Window is { } results) results.Close();
        else if (!CanRoll) _diceGame.HideGame();
        else if (!HasMoves) RollForAdvert();
        else if (Dice.IsSuperGameActive || Dice.GameMovesAmount == 1) _diceGame.MakeMove();
        else Dice.OnAutoPlay();
    }

    private void RollForAdvert()
    {
        _wantsFreeRoll = false;
        Player.WatchAdvert(FreeRoll, () => Dice.OnFreeRoll(AdWatchResult.Watched));
    }
}
