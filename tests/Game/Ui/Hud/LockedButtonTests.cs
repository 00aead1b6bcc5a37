using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>A locked button of the HUD tells what it is, what for, and what it waits for.</summary>
public sealed class LockedButtonTests
{
    private static readonly (string Button, string Name, string Use, string Requirement)[] Locked =
    [
        (nameof(ActivateWorkshopButton), "Workshop", "orders", "Tier 2"),
        (nameof(ActivatePlayerOfficeInventory), "Office", "helps the factory", "Tier 4"),
        (nameof(GoToParkButton), "Park", "trade posts", "Tier 3"),
    ];

    [Fact]
    public void One_click_after_another_opens_their_bubbles_and_so_does_a_resting_mouse()
    {
        using var game = new GameDriver();
        game.Pass(1);
        foreach (var (button, name, use, requirement) in Locked)
        {
            game.Click($"{button}/lock");
            AssertSays(name, use, requirement);
        }
        game.Pass(1);
        game.Host.Click(Vector2.One);
        Assert.False(game.Sees("bubble"));

        foreach (var (button, name, use, requirement) in Locked)
        {
            game.Host.Move(TestHost.PointOf(game.Find($"{button}/lock")));
            game.Pass(.5);
            AssertSays(name, use, requirement);
        }
        game.Host.Move(Vector2.One);
        Assert.False(game.Sees("bubble"));

        void AssertSays(string name, string use, string requirement)
        {
            string[] words = game.Texts("bubble");
            Assert.Equal(name, words[0]);
            Assert.Contains(use, words[1], StringComparison.Ordinal);
            Assert.Contains(requirement, words[2], StringComparison.Ordinal);
        }
    }

    [Fact]
    public void The_office_in_the_town_answers_as_its_button_does()
    {
        using var game = new GameDriver();
        game.Pass(1);
        game.Tap("office");
        Assert.Equal("Office", game.Texts("bubble")[0]);
    }

    [Theory]
    [InlineData(nameof(ActivateWorkshopButton), "Workshop")]
    [InlineData(nameof(ActivatePlayerOfficeInventory), "Office")]
    [InlineData(nameof(GoToParkButton), "Park")]
    public void An_open_one_without_words_tells_a_resting_mouse_its_name(string button, string name)
    {
        using var game = new GameDriver(ParkPlay.Open(tier: 5));
        InputFeed.Move(Sight.PointOf(game.Find(button)));
        game.Pass(1);
        Assert.Contains(name, game.Texts(button));
        game.Click(button);
        game.Pass(.2);
        Assert.False(game.Sees($"{button}/{name}"));
    }
}
