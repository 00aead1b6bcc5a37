namespace Velmora.Game;

/// <summary>
/// Everybody in the order of their scores, below the headings of the ranges of ranks. A range only takes those who have reached its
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

    /// <summary>The lowest score that would bring the player a better rank now, and that rank; null while nobody can be ahead of him.</summary>
    public (int Rank, double Soft)? NextStep => StepTo(PlayerRank - 1);

    /// <summary>What the player's rank pays.</summary>
    public LeaderboardReward[] Prize => RangeAt(PlayerVirtualIndex).Rewards;

    /// <summary>The lowest score that would bring the player a better prize now, and that prize; null once he has the best.</summary>
    public (LeaderboardReward[] Prize, double Soft)? NextPrize => StepTo(RangeAt(PlayerVirtualIndex).MinRank - 1) is var (rank, soft)
        ? (Array.Find(_ranges, range => rank <= range.MaxRank).Rewards, soft)
        : null;

    public void SetRanges(CityEventType city, LeaderboardRankRangesData goals, EventLeaderboardRewardsItem[]? rewards)
    {
        if (_rangesFor == (city, rewards)) return;
        _ranges = MakeRanges(city, goals, rewards ?? []);
        _rangesFor = (city, rewards);
    }

    /// <summary>Sorts them and gives each his rank.</summary>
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
            LeaderboardAvatars.IconOf(who.AvatarId), who == _player ? Aim : default, debugInfo)
        {
            IsLeading = who == _player && rank == 1,
        };
    }

    private Phrase Aim => NextStep is var (rank, soft)
        ? Phrase.Of("next.leaderboard", rank, Money.Soft(Math.Ceiling(soft - _player!.Soft), _rangesFor.City))
        : "top.leaderboard";

    private static RankRangeViewData[] MakeRanges(CityEventType city, LeaderboardRankRangesData goals, EventLeaderboardRewardsItem[] rewards) =>
        Array.ConvertAll(Ranges, range => new RankRangeViewData(
            range.First, range.Last, range.Goal > 0 ? goals.Datas[^range.Goal].SoftGoal : -1, city,
            Array.Find(rewards,
                row => Math.Min(row.RankMin, row.RankMax) >= range.First && Math.Max(row.RankMin, row.RankMax) <= range.Last)?.RewardsArray ?? []));

    /// <summary>The lowest score above his own with which the player would now have this rank or a better one, and the rank that it brings.</summary>
    private (int Rank, double Soft)? StepTo(int rank)
    {
        if (_player is not { } player) return null;
        double[] rivals = [.. _rows.Where(row => row.Participant is { } who && who != player).Select(static row => row.Participant!.Soft)];
        foreach (double soft in rivals.Concat(_ranges.Select(static range => range.SoftRequired)).Where(soft => soft > player.Soft).Order())
            if (RankWith(soft, rivals) is var reached && reached <= rank) return (reached, soft);
        return null;
    }

    /// <param name="rivals">Their scores, the best first.</param>
    private int RankWith(double soft, double[] rivals)
    {
        int ahead = rivals.Count(rival => rival > soft), passed = 0;
        foreach (var range in _ranges)
            for (int rank = range.MinRank; rank <= range.MaxRank && (passed < ahead ? rivals[passed] : soft) >= range.SoftRequired; rank++)
                if (passed++ == ahead) return rank;
        return ILeaderboard.LastRank;
    }

    /// <summary>The player wins a tie.</summary>
    private int Compare(Participant one, Participant other)
    {
        if (one.Soft != other.Soft || one == other) return other.Soft.CompareTo(one.Soft);
        if (one == _player || other == _player) return one == _player ? -1 : 1;
        return StringComparer.CurrentCulture.Compare(one.Name, other.Name);
    }

    private readonly record struct Row(int Range, Participant? Participant, int Rank);
}

/// <summary>What the row of somebody on the leaderboard shows.</summary>
/// <param name="Avatar">An icon; null for none.</param>
/// <param name="Aim">What the player needs for a better rank; empty for his rivals.</param>
public readonly record struct ParticipantViewData(int Rank, string ParticipantName, string Score, string? Avatar, Phrase Aim, string DebugInfo)
{
    public bool IsPlayer => !Aim.IsEmpty;

    /// <summary>The player, on the first rank.</summary>
    public bool IsLeading { get; init; }
}

/// <summary>What the heading of a range of ranks shows.</summary>
/// <param name="MinRank">Its best rank.</param>
/// <param name="SoftRequired">-1 when it takes everybody.</param>
public readonly record struct RankRangeViewData(
    int MinRank, int MaxRank, double SoftRequired, CityEventType EventType, LeaderboardReward[] Rewards);
