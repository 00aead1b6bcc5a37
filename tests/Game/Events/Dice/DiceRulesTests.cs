using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class DiceRulesTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(10, "2/4", "", 1, 0)]
    [InlineData(12, "2/2 3/5", "8", 1, 8)]
    [InlineData(14, "2/2 3/4", "2 7", 2, 7)]
    [InlineData(0, "1/6", "7", 1, 7)]
    [InlineData(1, "2/2 1/2", "8 11", 0, 11)]
    [InlineData(9, "1/2", "10", 0, 10)]
    public void A_move_pays_where_its_throws_end_and_counts_its_laps(int start, string throws, string paid, int laps, int end)
    {
        var rolls = new Queue<Rolled>(throws.Split(' ').Select(Throw));
        var move = DiceMove.Prediction(rolls.Dequeue(), rolls.Dequeue, start, Board, isSuperGame: false);
        Assert.Equal((paid, laps, end), (string.Join(' ', move.PaidSectors), move.Laps, move.EndSector));
        Assert.Empty(rolls);
        Assert.Equal(end, (start + move.Throws.Sum(thrown => thrown.Legs.Sum() + thrown.Transition)) % DiceMove.SectorCount);
    }

    [Fact]
    public void The_super_game_has_transitions_of_its_own() =>
        Assert.Equal(5, DiceMove.Prediction(Throw("2/3"), null!, 0, Board, isSuperGame: true).EndSector);

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void The_start_shows_its_coin_once(bool isSuperGame, bool isInText)
    {
        var row = new DiceGameRewardDataItem { CommonReward = "soft", CommonValue = 1, SuperReward = "soft", SuperValue = 4 };
        var look = SectorLook.Of(row, 0, isSuperGame, 100, CityEventType.Space);
        Assert.Equal((isInText, !isInText), (look.Text.Contains("sprite"), look.Icon == Money.CoinOf(CityEventType.Space)));
    }

    [Fact]
    public void A_box_has_the_look_and_the_name_that_it_has_in_the_citys_shop()
    {
        var row = new DiceGameRewardDataItem { CommonReward = "FreeLootbox", CommonValue = 1 };
        var look = SectorLook.Of(row, 7, isSuperGame: false, 100, CityEventType.Space);
        Assert.Equal(("Small gift box from space", LootboxView.ModelOf("FreeLootboxSpace")), ($"{look.Name}", look.Icon));
    }

    [Fact]
    public void Doubles_come_to_an_end() =>
        Assert.Equal(DiceMove.MostThrows, DiceMove.Prediction(Throw("1/1"), () => Throw("1/1"), 0, Board, false).Throws.Count);

    [Fact]
    public void What_comes_again_and_again_is_shut_out_until_something_else_has_come()
    {
        var saved = new DiceGameSnapshot();
        var cup = Cup(saved, Combination("low", "1/2", "1/3"), Combination("high", "5/6"));
        TestHost.Draw(new float[8]);
        string[] drawn = [.. Enumerable.Range(0, 4).Select(_ =>
        {
            var rolled = cup.Roll();
            cup.AdjustWeights(rolled);
            return rolled.Combination.Combination;
        })];
        Assert.Equal(["low", "low", "low", "high"], drawn);
        Assert.Equal([("low", 14f), ("high", 6f), ("1/2", 7f), ("1/3", 13f), ("5/6", 9f)],
            saved.DynamicWeights!.Select(weight => (weight.EntityID, weight.Weight)));
    }

    [Theory]
    [InlineData(10, 0, "low")]
    [InlineData(10, 10, "high")]
    [InlineData(-2, 0, "high")]
    public void A_draw_at_the_very_end_of_the_weights_finds_something(float low, float high, string drawn)
    {
        var saved = new DiceGameSnapshot
        {
            DynamicWeights = [new() { EntityID = "low", BaseWeight = 10, Weight = low }, new() { EntityID = "high", BaseWeight = 10, Weight = high }],
        };
        TestHost.Draw(1, 1, 1);
        Assert.Equal(drawn, Cup(saved, Combination("low", "1/2"), Combination("high", "5/6")).Roll().Combination.Combination);
    }

    /// <summary>Sector 5 sends three on, sector 12 two back.</summary>
    private static DiceGameRewardDataItem[] Board => [.. Enumerable.Range(0, DiceMove.SectorCount).Select(static index => new DiceGameRewardDataItem
    {
        CommonReward = index switch { 5 => "Forward", 12 => "back", _ => "hard" }, CommonValue = index == 5 ? 3 : 2, SuperReward = "hard",
    })];

    private static DiceCup Cup(DiceGameSnapshot saved, params DiceGameCombinationData[] rows) =>
        new(rows, new() { CombinationMod = 4, VariationMod = 1 }, saved);

    private static DiceGameCombinationData Combination(string id, params string[] pairs) =>
        new() { Combination = id, CombinationChance = 10, Items = Array.ConvertAll(pairs, DicePlay.Pair) };

    private static Rolled Throw(string faces) => new(new(), DicePlay.Pair(faces));
}
