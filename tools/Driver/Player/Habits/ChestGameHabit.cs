/*
 * Moves the chest game on a little with each call: opens it, uncovers a cube, starts a round or
 * closes it. While it is active, TakesAllAttention makes AutoPlayer pass over later habits and the
 * shopper and put off the end of the sitting, so play goes on elsewhere only after this habit has
 * closed the game.
 */
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>
/// Plays the game of chests as long as there are tickets, five at once where possible, and ends what was interrupted. A person who buys many
/// plays one such game in a sitting.
/// </summary>
internal sealed class ChestGameHabit : PlayerHabit
{
    [Inject] private IMiniGameController _miniGame = null!;
    [Inject] private IMiniGameTicketsCurrency _tickets = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IParkCityState _park = null!;

    /// <summary>
    /// Sittings count from 1, so 0 means that no long game was played yet.
    /// </summary>
    private int _sittingOfLongGame;

    /// <summary>
    /// While a habit holds all attention, AutoPlayer lets only those of the first turn act; with a
    /// later turn this one could not go on with its own game.
    /// </summary>
    public override HabitTurn When => HabitTurn.First;

    public override bool TakesAllAttention => MiniGameController.IsGameActive;

    private bool HasEnough =>
        Player.Manner is { Style: Style.Paying, HasPersonsHands: true } && _sittingOfLongGame == Player.Sittings;

    private bool IsInvited =>
        !HasEnough && ViewHolder.GetView<ActivateMiniGameButton>() is { IsShowing: true }
        && _tutorial.IsTutorialStepCompleted(TutorialStep.MiniGameMeetStep);

    public override void Act()
    {
        if (_tutorial.IsShowingTutorial || QuietMoment.IsRewardShowing || Game.Window is not null || !Hands.AreFree) return;
        if (_park.IsParkActive || Player.City != CityEventType.None) return;
        if (MiniGameController.IsGameActive) Play(ViewHolder.GetView<LocationView>()!.GetMiniGameRoot()!);
        else if (IsInvited && Hands.TryAct()) _miniGame.OpenMiniGame();
    }

    private void Play(MiniGameRoot root)
    {
        Hands.Act();
        if (root.WaitsForTap) ViewHolder.GetView<MiniGameUILayout>()!.Btns.First(static cube => cube.IsCovered).Clicked.Raise();
        if (root.Session is not null) return;

        int tickets = _tickets.MiniGameTicketsBalance;
        bool isLong = tickets >= MiniGameController.MultiGames;
        if (tickets == 0 || HasEnough) _miniGame.CloseMiniGame();
        else ((MiniGameController)_miniGame).StartGameTickets(isSimpleGame: !isLong);
        // Only a balance that has fallen shows that the long game began; otherwise the sitting is
        // not marked and HasEnough stays false.
        if (isLong && _tickets.MiniGameTicketsBalance < tickets) _sittingOfLongGame = Player.Sittings;
        Player.Diary.NoteFirst("chest game");
    }
}
