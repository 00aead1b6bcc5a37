namespace Velmora.Game.Tests;

public sealed class TruckLessonTests
{
    [Fact]
    public void A_lesson_decides_when_the_truck_may_be_woken_and_hears_how_it_goes_on()
    {
        List<object?> commands = [];
        List<Type> states = [];
        // The null only serves to name the method; the arguments of real calls land in the list.
        var lessons = new StandIn<ITutorialBehaviour>().Instead(tutorial => tutorial.Proceed(null!), arguments => commands.Add(arguments[0]));
        using var game = new GameDriver(new GameSetup { Tier = 2, Money = 1e4 }.Replace(lessons));
        var trucks = game.Get<IBerryTruckController>();
        game.Get<IBrigadesController>().BuyPickers();
        trucks.AddLoaderStateChangeCallback((_, state) => states.Add(state));
        ((ITutorialControlled)trucks).EnableTutorial(TutorialStep.TruckCycle);
        trucks.SendToSleep();

        trucks.SetCanAwake(false);
        game.Tap(nameof(BerryTruckView));
        // The tap came while waking was forbidden, so the truck sleeps on and the lesson hears
        // nothing.
        Assert.Equal((true, 0), (trucks.NeedsAwaking(), commands.Count));

        game.Pass(.5);
        trucks.SetCanAwake(true);
        game.Pass(1); // or it would be the second click of a pair
        game.Tap(nameof(BerryTruckView));
        Assert.Equal([typeof(ShowTutorialArrowInLocation)], commands);

        game.SkipUntil(() => states.Contains(typeof(UnloadingState)));
        Assert.Equal([typeof(HeadingToLoadingState), typeof(LoadingState), typeof(HeadingToUnloadingState), typeof(UnloadingState)], states);
    }
}
