using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class ThirstTests
{
    private const string Sign = nameof(ThirstSign);

    [Fact]
    public void A_field_that_runs_dry_calls_for_waterers_until_somebody_helps()
    {
        using var game = new GameDriver(new GameSetup { Money = 1e5 });
        var farm = game.Get<IBrigadesController>();
        for (int i = 0; i < 3; i++) farm.BuyPickers();
        farm.BuyWateringMan();
        game.Skip(200);
        Assert.False(game.Sees(Sign));

        farm.CheatSetState(BerryBushState.NeedWatering);
        game.Skip(10);
        Assert.False(game.Sees(Sign));
        game.Skip(15);
        game.Tap(Sign);
        game.Click($"{nameof(BerryGenerationPanelView)}/hire waterers/buy");
        game.CloseWindows();
        Assert.False(game.Sees(Sign));

        game.Skip(120);
        Assert.False(game.Sees(Sign));
        game.Skip(90);
        Assert.True(game.Sees(Sign));
        farm.CheatSetState(BerryBushState.Full);
        game.Skip(25);
        Assert.False(game.Sees(Sign));
    }

    [Theory]
    [InlineData(false, 3, true)]
    [InlineData(true, 3, false)]
    [InlineData(false, 0, false)]
    public void Nobody_is_called_during_a_lesson_or_for_a_field_without_pickers(bool isLesson, int pickers, bool isCalled)
    {
        using var farm = new Farm();
        farm.Neighbours.Answer((ITutorialBehaviour it) => it.IsShowingTutorial, isLesson);
        for (int i = 0; i < pickers; i++) farm.Controller.BuyPickers();
        farm.Controller.CheatSetState(BerryBushState.NeedWatering);
        farm.Host.Step(300, Clock.LongestFrame);
        Assert.Equal(isCalled, ViewHolder.GetView<FieldsView>()!.Fields[0].Thirst.Object.ActiveSelf);
    }
}
