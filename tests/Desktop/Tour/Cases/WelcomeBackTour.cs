/*
 * Checks that the welcome dialog shows both at a start after hours away and on return to a running
 * game.
 */
using System.Numerics;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class WelcomeBackTour() : TourCase(typeof(WelcomeDialogView))
{
    protected override Vector2 Shape => RealGame.Wide;

    /// <summary>Without an income there is nothing to come back for.</summary>
    protected override void Prepare(GameDriver game) => FirstSteps.BeginToEarn(game);

    protected override void Play()
    {
        // Comes before the first use of Game, which would start the program.
        Data.StayAway(seconds: 3 * 3600);
        LookAt<WelcomeDialogView>();
        Close<WelcomeDialogView>(Exit.Escape);

        Game.Leave(seconds: 600);
        Close<WelcomeDialogView>();
    }
}
