using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Puts off the question whether he likes the game.</summary>
internal sealed class RateUsHabit : PlayerHabit
{
    public override HabitTurn When => HabitTurn.First;

    public override void Act()
    {
        if (Game.Window is RateUsPopup) Game.Click($"{nameof(RateUsPopup)}/later");
    }
}
