/*
 * The question whether the player likes the game is brought up here by adding the buildings
 * "Furnace2" and "Furnace3" through IGetBuilding. Start saves state 0 under the controller's key,
 * so a test begins with nothing asked yet. The tests then let time pass, answer the popup by its
 * button paths, and check IsRateUsShowed or whether the popup returns.
 */
using System.Numerics;

namespace Velmora.Game.Tests;

public sealed class RateUsTests
{
    private const string Popup = nameof(RateUsPopup);

    [Fact]
    public void Who_puts_it_off_is_asked_with_the_second_oven_and_the_third_and_never_over_a_window()
    {
        using var game = Start();
        game.Click(nameof(ActivateSettingsWindow));
        game.Get<IGetBuilding>().AddBuilding(Built("Furnace2"));
        // The popup gets time to appear, but the open settings window must hold it back until it
        // is closed.
        game.Pass(1);
        Assert.False(game.Sees(Popup));
        game.Click($"{nameof(SettingsWindow)}/WindowCloser");
        game.Until(() => game.Sees(Popup));
        game.Click($"{Popup}/later");
        // Putting it off once does not settle the question. Only the second "later", after the
        // third oven, sets the flag.
        Assert.False(game.Get<IRateUs>().IsRateUsShowed);

        game.Get<IGetBuilding>().AddBuilding(Built("Furnace3"));
        game.Click($"{Popup}/later");
        Assert.True(game.Get<IRateUs>().IsRateUsShowed);
    }

    [Fact]
    public void Two_ovens_that_are_built_before_the_question_has_come_bring_it_once()
    {
        using var game = Start();
        foreach (string oven in (string[])["Furnace2", "Furnace3"]) game.Get<IGetBuilding>().AddBuilding(Built(oven));
        game.Pass(2);
        // Both ovens were there before the popup, so a single "later" already settles it, and
        // twenty more units of time bring nothing.
        game.Click($"{Popup}/later");
        Assert.True(game.Get<IRateUs>().IsRateUsShowed);
        game.Skip(20);
        Assert.False(game.Sees(Popup));
    }

    [Fact]
    public void A_click_that_was_meant_for_something_else_answers_nothing()
    {
        using var game = Start();
        game.Get<IGetBuilding>().AddBuilding(Built("Furnace2"));
        game.Until(() => game.Sees(Popup));
        // The clicks go straight to the host the moment the popup is visible, as if aimed at what
        // lay there before. None of the three may count as an answer.
        foreach (string answer in (string[])["like", "dislike", "later"]) game.Host.Click(game.Find($"{Popup}/{answer}"));
        Assert.True(game.Sees($"{Popup}/like"));
        Assert.False(game.Get<IRateUs>().IsRateUsShowed);
    }

    /// <summary>
    /// A null second step means that the first answer closes the matter. Only "tell us" opens a
    /// letter, hence the single 1.
    /// </summary>
    [Theory]
    [InlineData("like", null, 0)]
    [InlineData("dislike", "later", 0)]
    [InlineData("dislike", "tell us", 1)]
    public void Who_answers_is_not_asked_again(string answer, string? then, int letters)
    {
        using var game = Start();
        Build(game, "Furnace2");
        game.Click($"{Popup}/{answer}");
        if (then is not null) game.Click($"{Popup}/{then}");
        game.CloseWindows();
        Build(game, "Furnace3");
        Assert.Null(game.Window);
        Assert.Equal(letters, ((LocalDevice)Platform.Device).Opened.Count(static letter => letter.AbsoluteUri.Contains("better")));
    }

    [Fact]
    public void A_question_that_was_left_open_comes_at_the_next_start_and_can_be_put_off_for_good()
    {
        // The answer is built from the id that was asked for, so every oven counts as already
        // built.
        var ovens = new StandIn<IGetBuilding>().Answer(all => all.GetBuilding(""), id => Built((string)id[0]!));
        // State 1 stands in the save in place of the 0 from Start, and the popup must come without
        // any building being added.
        using var game = new GameDriver(new GameSetup().Saved(RateUsController.StateKey, 1).Saved("firstShow", true).Replace(ovens));
        game.Click($"{Popup}/later");
        game.Restart();
        Assert.False(game.Sees(Popup));
    }

    private static GameDriver Start() => new(new GameSetup().Saved(RateUsController.StateKey, 0));

    private static EmptyBuilding Built(string id) => new(id, true, Vector3.Zero, null);

    private static void Build(GameDriver game, string id)
    {
        // The pause after adding gives a popup time to come up, so finding no window afterwards
        // means something.
        game.Get<IGetBuilding>().AddBuilding(Built(id));
        game.Pass(2);
    }
}
