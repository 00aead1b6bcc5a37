/*
 * Taps machines in the full game while the window and the tutorial behind the InputController are
 * replaced by recording neighbours. StandIn swaps private fields of the controller that the game
 * has injected, then a table of lessons and places is played and the recorded calls are compared.
 * The swap comes after the game has run for a while and before the first tap.
 */
using System.Reflection;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class MachineTapTests : IDisposable
{
    private readonly WorldGame game = new();
    private readonly Neighbours neighbours = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_tap_on_a_machine_asks_for_its_window_unless_a_lesson_is_about_something_else()
    {
        game.Host.Pass(2);
        // StandIn looks for a private field by its exact type and uses Single, so it throws if
        // InputController has no such field or two of them.
        StandIn<IManufacturingWindow>();
        StandIn<ITutorialBehaviour>();
        (TutorialStep Lesson, string Place, string? Window)[] taps =
        [
            (TutorialStep.None, "slicer 2", "1, Slicing"),
            (TutorialStep.None, "tank 2", "1, Recycling"),
            (TutorialStep.BuyOven, "oven 1", "0, Oven"),
            (TutorialStep.BuyOven, "slicer 1", null),
            (TutorialStep.BuyOven, "tank 1", null),
            (TutorialStep.UpgradeTank, "tank 1", "0, Recycling"),
            (TutorialStep.UpgradeTank, "oven 1", null),
        ];
        // Names in the town count from one and the ids told to the window from zero, so "slicer 2"
        // asks for "1, Slicing". Where the lesson is about another thing, nothing at all may be
        // told.
        foreach (var (lesson, place, window) in taps)
        {
            neighbours.Answers["get_CurrentStep"] = _ => lesson;
            neighbours.Answers["get_IsShowingTutorial"] = _ => lesson != TutorialStep.None;
            game.Host.Click(game.LookAt(place));
            Assert.Equal(window is null ? [] : [$"EnableView {window}"], neighbours.Told());
        }
    }

    /// <summary>Takes the place of a controller, for the input alone.</summary>
    private void StandIn<T>() where T : class => typeof(InputController).GetFields(BindingFlags.Instance | BindingFlags.NonPublic)
        .Single(static field => field.FieldType == typeof(T)).SetValue(EntryPoint.DirectInjectNow<Asked>().Input, neighbours.Get<T>());

    /// <summary>
    /// Lets the container hand over the very controller that the running game uses, so that StandIn
    /// changes that one.
    /// </summary>
    private sealed class Asked
    {
        [Inject] public IInputListener Input { get; private set; } = null!;
    }
}
