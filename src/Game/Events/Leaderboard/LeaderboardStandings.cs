namespace Velmora.Game;

/// <summary>
/// All players in the order of their scores, below the headings of the ranges of ranks. A range only takes those who have reached its
/// goal, so its ranks may stay empty.
/// </summary>
public sealed class LeaderboardStandings
{
    /// <summary>Each with the row of the event's goals that it asks for, counted from the last; 0 asks for nothing.</summary>
    private static readonly (int First, int Last, int Goal)[] Ranges =
        [(1, 1, 1), (2, 2, 1), (3, 6, 1), (7, 10, 1), (11, 20, 2), (21, 50, 3), (51, 100, 4), (101, ILeaderboard.LastRank, 0)];

    private readonly List<Row> _rows = [];
    private readonly Comparison<Participant> _order;
    private RankRangeViewData[] _ranges = [];
    private (CityEventType City, EventLeaderboardRewardsItem[]? Rewards) _rangesFor;
    private Participant? _player;

    public LeaderboardStandings() => _order = Compare;

    /// <summary>Rows, headings included.</summary>
    public int Count => _rows.Count;

    public int PlayerVirtualIndex { get; private set; }

    public int PlayerRank => _rows[PlayerVirtualIndex].Rank;

    public void SetRanges(CityEventType city, LeaderboardRankRangesData goals, EventLeaderboardRewardsItem[]? rewards)
    {
        if (_rangesFor == (city, rewards)) return;
        _ranges = MakeRanges(city, goals, rewards ?? []);
        _rangesFor = (city, rewards);
    }

    /// <summary>Sorts them and gives each a rank.</summary>
    public void Rank(List<Participant> participants, Participant player)
    {
        _player = player;
        participants.Sort(_order);
        _rows.Clear();
        int next = 0;
        foreach (var (index, range) in _ranges.Index())
        {
            _rows.Add(new Row(index, null, 0));
            for (int rank = range.MinRank;
                rank <= range.MaxRank && next < participants.Count && participants[next].Soft >= range.SoftRequired; rank++)
            {
                var participant = participants[next++];
                participant.Rank = rank;
                if (participant == player) PlayerVirtualIndex = _rows.Count;
                _rows.Add(new Row(index, participant, rank));
            }
        }
    }

    /// <summary>The range that a row heads or lies in.</summary>
    public RankRangeViewData RangeAt(int index) => _ranges[_rows[index].Range];

    public bool IsHeading(int index) => _rows[index].Participant is null;

    /// <summary>Null for a heading.</summary>
    public ParticipantViewData? ParticipantAt(int index)
    {
        if (_rows[index] is not { Participant: { } who, Rank: var rank }) return null;
        string debugInfo = who == _player ? "" : who.DebugInfo ?? "";
        return new ParticipantViewData(rank, who.Name, Money.Soft(Math.Floor(who.Soft), _rangesFor.City),
            LeaderboardAvatars.IconOf(who.AvatarId), who == _player, debugInfo);
    }

    private static RankRangeViewData[] MakeRanges(CityEventType city, LeaderboardRankRangesData goals, EventLeaderboardRewardsItem[] rewards) =>
        Array.ConvertAll(Ranges, range => new RankRangeViewData(
            range.First, range.Last, range.Goal > 0 ? goals.Datas[^range.Goal].SoftGoal : -1, city,
            Array.Find(rewards,
                row => Math.Min(row.RankMin, row.RankMax) >= range.First && Math.Max(row.RankMin, row.RankMax) <= range.Last)?.RewardsArray ?? []));

    /// <summary>The player wins a tie.</summary>
    private int Compare(Participant one, Participant other)
    {
        if (one.Soft != other.Soft || one == other) return other.Soft.CompareTo(one.Soft);
        if (one == _player || other == _player) return one == _player ? -1 : 1;
        return StringComparer.CurrentCulture.Compare(one.Name, other.Name);
    }

    private readonly record struct Row(int Range, Participant? Participant, int Rank);
}

/// <summary>What the row of a rival or the player shows.</summary>
/// <param name="Avatar">An icon; null for none.</param>
public readonly record struct ParticipantViewData(int Rank, string ParticipantName, string Score, string? Avatar, bool IsPlayer, string DebugInfo);

/// <summary>What the heading of a range of ranks shows.</summary>
/// <param name="MinRank">Its best rank.</param>
/// <param name="SoftRequired">-1 when it takes every player.</param>
public readonly record struct RankRangeViewData(
    int MinRank, int MaxRank, double SoftRequired, CityEventType EventType, LeaderboardReward[] Rewards);
