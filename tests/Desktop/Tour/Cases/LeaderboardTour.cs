/*
 * Names the player on the way into an event, then finds that name on the leaderboard. The nickname
 * popup appears only after the event's action is clicked, and the board is used once the city's
 * scene has arrived. The board is reached from the HUD and from the goals window.
 */
using System.Numerics;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class LeaderboardTour() : TourCase(typeof(LeaderboardNicknamePopup), typeof(LeaderboardWindow))
{
    protected override Vector2 Shape => RealGame.Wide;

    private const string Popup = nameof(LeaderboardNicknamePopup), Board = nameof(LeaderboardWindow), Open = nameof(ActivateLeaderboardButton);

    protected override GameSetup Setup => new() { Event = CityEventType.Space };

    protected override void Play()
    {
        Game.Click($"{nameof(CityEventsWindow)}/action");
        LookAt<LeaderboardNicknamePopup>();
        Game.Click($"{Popup}/{nameof(LeaderboardNicknamePopupAvatarItem)}#6/face");
        Game.Click($"{Popup}/nickname");
        Game.Type("Berrytail the Great");
        Game.Picture("named");
        Game.Press("Return");
        Game.SeeNo(Popup);
        Game.AwaitScene();
        // Closes whatever panel opened on arrival, if there is one, so that it does not cover the
        // leaderboard button.
        Game.Cheat(static () => ViewHolder.CurrentPanel?.CloseQuiet());

        Visit<LeaderboardWindow>(Open);
        Game.Click(Open);
        Game.Click($"{Board}/pinned player");
        // The pinned copy goes away once the list has moved to the player's own row.
        Game.SeeNo($"{Board}/pinned player");
        Game.See($"{Board}/rows/Berrytail");
        Game.Picture("own row");
        Game.Click($"{Board}/goals");
        Game.SeeNo(Board);
        Game.Click($"{nameof(CityEventsRewardsWindow)}/leaderboard");
        Close<LeaderboardWindow>();
    }
}
