namespace Velmora.Game.Tests;

/// <summary>A taste of the long trial, <c>clicks</c> of the bench.</summary>
public sealed class RandomClickTests
{
    [Theory]
    [InlineData("opening")]
    [InlineData("late")]
    [InlineData("city")]
    public void The_game_answers_after_clicks_at_random(string stage) => new ClickRound(ClickStage.Named(stage), seed: 1).Play(acts: 500);
}
