/*
 * Makes the rows of the leaderboard's list and fills them. Each row holds a participant's card and
 * a range heading, and Show turns on the one that the standings have at the index. The source
 * passes the list's questions to the same standings, so the count and the contents agree.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One row of the leaderboard: a player, or the heading of a range of ranks.</summary>
public sealed class LeaderboardVirtualItemPrefab : Component, ILayout
{
    /// <summary>
    /// The card's insets of 3 and 11 leave it 104 of these 118.
    /// </summary>
    public const float Height = 118;

    [field: SceneData] public LeaderboardItem Participant { get; private set; } = null!;
    [field: SceneData] public LeaderboardRankRangeItem RankRange { get; private set; } = null!;

    public void Build(Area area)
    {
        area.Sized(height: Height);
        Participant = area.Add<LeaderboardItem>().Inset(top: 3, bottom: 11);
        RankRange = area.Add<LeaderboardRankRangeItem>().Inset();
    }

    public void Show(LeaderboardStandings standings, int index)
    {
        // Null means that the index belongs to a heading, so RangeAt is asked instead.
        var participant = standings.ParticipantAt(index);
        Participant.Object.SetActive(participant is not null);
        RankRange.Object.SetActive(participant is null);
        if (participant is { } shown) Participant.UpdateValues(shown);
        else RankRange.UpdateValues(standings.RangeAt(index));
    }
}

/// <summary>Fills the rows of the list from the standings.</summary>
internal sealed class LeaderboardVirtualItemSource(LeaderboardStandings standings) : ILeaderboardListSource
{
    public int Count => standings.Count;

    public void SetIndex(LeaderboardVirtualItemPrefab view, int index) => view.Show(standings, index);
}
