/*
 * Moves the factory to the next tier. Play asks for the move twice, reads the question in between,
 * then takes the gift, skips its cards and ends at the prestige button of the new HUD.
 */
using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>To the next tier: the question before it, the welcome and the gift.</summary>
public sealed class MoveTour() : TourCase(typeof(NewTierWindow))
{
    protected override Vector2 Shape => RealGame.Wide;

    protected override GameSetup Setup => new() { Tier = 2, Money = 3e9, Medals = 40 };

    protected override void Play()
    {
        const string Build = $"{nameof(PrestigeWindow)}/build.prestige";
        Game.Click(nameof(ActivatePrestigeWindowButton));
        Game.Click(Build);
        Game.See($"{nameof(PrestigeWindow)}/bubble");
        Read("question");
        LetRead();
        // The first click only raised the bubble with the question; this one on the same button
        // carries out the move.
        Game.Click(Build);
        LookAt<NewTierWindow>();
        Game.Click($"{nameof(NewTierWindow)}/gift");
        SkipCards();
        Game.Click($"{nameof(LootboxOpenAnimationView)}/close");
        Game.See(nameof(ActivatePrestigeWindowButton));
        Read("new factory");
    }
}
