/*
 * Shows the heading of a range of ranks, with the rewards that the range pays. UpdateValues picks
 * one look from the best rank and uses it for the band, the medal and both texts, then hands the
 * rewards to the row's LeaderboardRewardsLayout, which fills one LeaderboardRewardsLayoutItem for
 * each. Headings are reused for other ranges, so whatever one range shows has to be hidden or
 * replaced for the next.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The heading of a range of ranks: the score that it asks for and what it pays. The first three wear medals.</summary>
public sealed class LeaderboardRankRangeItem : Component, ILayout
{
    private const float MedalSize = 124;

    private static readonly string[] Medals = ["first", "second", "third"];

    [SceneData] private Area _band = null!, _medalPlace = null!;
    [SceneData] private Image _medalImage = null!;
    [SceneData] private TextLabel _rankRangeText = null!, _softRequiredText = null!;
    [SceneData] private LeaderboardRewardsLayout _rewards = null!;

    public void Build(Area area)
    {
        _band = area.Solid("leaderboard/range").Inset().AsRow(0, new Padding(34, 18, 0, 12));
        _medalPlace = _band.Box("medal").Sized(106, MedalSize);
        _medalImage = _medalPlace.RaisedIcon("rank/first", MedalSize).At(-28, -4);
        var texts = _band.Column(0).Fill();
        _rankRangeText = texts.Text("leaderboard/range", default, align: TextAlign.Left).Sized(height: 54);
        _softRequiredText = texts.Text("leaderboard/range.goal", default, align: TextAlign.Left).Sized(height: 38);
        _rewards = _band.Add<LeaderboardRewardsLayout>();
    }

    public void UpdateValues(RankRangeViewData data)
    {
        // Ranks count from 1 and the array from 0: MinRank 3 takes index 2, "third", while MinRank
        // 4 takes index 3, beyond the end, and gives null, which means the plain look without a
        // medal.
        string? medal = Medals.ElementAtOrDefault(data.MinRank - 1);
        string look = $"leaderboard/{medal ?? "range"}";
        _band.Get<Image>()!.Sprite = _band.Theme.Sprite(look);
        _medalPlace.Object.SetActive(medal is not null);
        if (medal is not null) _medalImage.Sprite = Sprites.Get($"rank/{medal}");

        _rankRangeText.Style = _band.Theme.Text(look);
        _rankRangeText.Say(NameOf(data));
        _softRequiredText.Style = _band.Theme.Text(look + ".goal");
        _softRequiredText.Text = Money.Soft(data.SoftRequired, data.EventType);
        // A range that asks for no score hides the line instead of showing a zero.
        _softRequiredText.Object.SetActive(data.SoftRequired > 0);
        _rewards.Show(data.Rewards);
    }

    /// <summary>
    /// The cases are tried from the top. With LastRank beyond 10, ranks 4 to 10 reach the last case
    /// and name both ends; a range that ends at LastRank names only its first rank.
    /// </summary>
    private static Phrase NameOf(RankRangeViewData range) => range switch
    {
        { MaxRank: 1 } => "first.leaderboard",
        { MaxRank: 2 } => "second.leaderboard",
        { MaxRank: ILeaderboard.LastRank } => Phrase.Of("rest.leaderboard", range.MinRank),
        _ => Phrase.Of("range.leaderboard", range.MinRank, range.MaxRank),
    };
}

/// <summary>One reward of a range of ranks.</summary>
public sealed class LeaderboardRewardsLayoutItem : Component, ILayout
{
    private const float Size = 82;

    private Area _ground = null!;
    private Image _icon = null!;
    private TextLabel _countText = null!;

    public void Build(Area area)
    {
        _ground = area.Sized(Size, Size).Plate("leaderboard/reward").Inset();
        _icon = _ground.Icon("currency/hard", 66).At(0, 4, from: Corner.Top).ExplainMoney();
        _countText = _ground.Label(size: TextSize.Small).At(0, -14, from: Corner.Bottom);
    }

    public void SetValues(Prize prize)
    {
        _icon.Sprite = _ground.Theme.Sprite(prize.Icon);
        // The icon is reused for other prizes, so its hint has to change along with the picture.
        _icon.Get<MoneyHint>()!.Otherwise = prize.About;
        _countText.Text = prize.Amount;
    }
}
