using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Who is on the leaderboard: the rivals that were made for one event, and a row for each of them and for the player.</summary>
internal sealed class LeaderboardRoster(
    DbValue<LeaderboardSnapshot> saved, DbValue<bool> debugIndication, LeaderboardDataContainer data, PlayerCohort cohort)
{
    private const int NameCount = 352, HourlyBots = 299, FollowingBots = 179, Latecomers = 50;

    /// <summary>The hourly rivals with the first numbers start ahead of the rest.</summary>
    private const int Favourites = 2;

    /// <summary>What following rivals start with.</summary>
    private const float LeastStart = 200, MostStart = 70_000, MostLateStart = 100_000;

    private readonly Dictionary<string, Participant> _rows = [];
    private IList<string>? _botsNames;

    public Dictionary<string, LeaderboardBot> Bots => Snapshot.Bots ??= [];

    public List<Participant> Participants => Snapshot.Participants ??= [];

    public bool ShowsDebugInfo => debugIndication.Value;

    private LeaderboardSnapshot Snapshot => saved.Value;

    private string Nickname => Snapshot.PlayerNickname ?? "";

    public bool IsFor(ICityEvent cityEvent) =>
        Snapshot.BotsCreatedFor == cityEvent.Type && Bots.Count > 0
            && (Snapshot.PreviousEventStartTime is not { } start || start == cityEvent.GetStartTime);

    /// <summary>The rivals of this event have had their first scores.</summary>
    public bool HasScores(ICityEvent cityEvent) => IsFor(cityEvent) && Participants.Count > 1;

    /// <summary>Makes rivals for the event unless it has them, and answers the player's row.</summary>
    public Participant Prepare(ICityEvent cityEvent)
    {
        if (!IsFor(cityEvent)) Build(cityEvent);
        _rows.Clear();
        for (int i = Participants.Count - 1; i >= 0; i--)
        {
            // A name that the player has given up leaves the board.
            var row = Participants[i];
            if (row.Name == Nickname || Bots.ContainsKey(row.Name)) _rows[row.Name] = row;
            else Participants.RemoveAt(i);
        }
        var player = _rows.GetValueOrDefault(Nickname) ?? AddRow(Nickname, cityEvent.AccumulatedSoft, null);
        player.AvatarId = Snapshot.PlayerAvatarId = LeaderboardAvatars.ValidateAvatarId(Snapshot.PlayerAvatarId);
        return player;
    }

    public void Build(ICityEvent cityEvent)
    {
        Release();
        Bots.Clear();
        Snapshot.PreviousEventStartTime = cityEvent.GetStartTime;
        Snapshot.BotsCreatedFor = cityEvent.Type;
        Snapshot.CurrentLogic = data.IsADLogicInTest ? LeaderboardLogic.AD : LeaderboardLogic.GD;
        if (Snapshot.CurrentLogic == LeaderboardLogic.AD)
        {
            foreach (var (name, id) in FreeNames(HourlyBots).Zip(Enumerable.Range(1, HourlyBots).Shuffle())) AddBot(name, DrawHourlyStart(id), id);
        }
        else
        {
            foreach (string name in FreeNames(FollowingBots)) AddBot(name, Chance.Shared.Range(LeastStart, MostStart));
        }
        saved.Save();
    }

    /// <summary>The event is done with; only nickname and avatar stay for the next.</summary>
    public void Release()
    {
        cohort.StartAfresh();
        Participants.Clear();
        Snapshot.BotsCreatedFor = CityEventType.None;
        Snapshot.PreviousEventStartTime = GameTime.Now;
        Snapshot.MathFormulaRecalculationState = false;
        Snapshot.LastAccumulatedSoft = 0;
        Snapshot.LastPlayerRank = -1;
    }

    /// <summary>Some more rivals join for the last hours, once.</summary>
    public void AddLatecomers()
    {
        if (Bots.Count >= FollowingBots + Latecomers) return;
        foreach (string name in FreeNames(Latecomers))
        {
            var bot = AddBot(name, Chance.Shared.Range(0f, MostLateStart));
            SetScore(bot, bot.BaseSoft);
        }
    }

    /// <summary>A rival who bears the name that the player wants takes another, and keeps all else.</summary>
    public void FreeName(string nickname)
    {
        if (!Bots.TryGetValue(nickname, out var bot)) return;
        string name = FreeNames(1).FirstOrDefault() ?? $"Player{Chance.Shared.Range(50, 1000)}";
        Snapshot.Bots = Bots.Values.Select(other => other == bot ? bot.Renamed(name) : other).ToDictionary(static other => other.Name);
        if (Participants.Find(row => row.Name == nickname) is { } old) AddRow(name, old.Soft, bot.AvatarId).Rank = old.Rank;
    }

    public Participant RowOf(LeaderboardBot bot) =>
        _rows.GetValueOrDefault(bot.Name) ?? AddRow(bot.Name, 0, LeaderboardAvatars.ValidateAvatarId(bot.AvatarId));

    public void SetScore(LeaderboardBot bot, double soft, string debugInfo = "")
    {
        var row = RowOf(bot);
        row.Soft = Math.Clamp(soft, 0, double.MaxValue);
        row.DebugInfo = ShowsDebugInfo ? debugInfo : "";
    }

    /// <summary>The rival on that rank gets the player's.</summary>
    public void SwapRanks(Participant player, int rank)
    {
        if (Participants.Find(row => row.Rank == rank) is { } holder) holder.Rank = player.Rank;
        player.Rank = rank;
    }

    /// <summary>They are the same in every language.</summary>
    private string[] FreeNames(int count)
    {
        _botsNames ??= Enumerable.Range(1, NameCount)
            .Select(static number => LocalizationController.LocalizeSingleLanguage($"nickname{number}", CurrentLanguage.English))
            .Shuffle();
        return [.. _botsNames.Where(name => name != Nickname && !Bots.ContainsKey(name)).Take(count)];
    }

    /// <summary>Every order of magnitude between the bounds is as likely as any other.</summary>
    private float DrawHourlyStart(int id)
    {
        var bounds = data.EventsBasic[0].NewLeaderboard;
        var (least, most) = id <= Favourites
            ? (bounds.NValueForFirstBots, bounds.MValueForFirstBots) : (bounds.NValueForOtherBots, bounds.MValueForOtherBots);
        return MathF.Exp(Chance.Shared.Range(MathF.Log(least), MathF.Log(most)));
    }

    /// <summary>The earlier a rival is made, the stronger its factors.</summary>
    private LeaderboardBot AddBot(string name, float baseSoft, int uniqueId = 0)
    {
        var (min, max) = data.GetModsData(Snapshot.BotsCreatedFor).GetRange(Bots.Count + 1);
        return Bots[name] = new LeaderboardBot
        {
            Name = name, BaseSoft = baseSoft, AvatarId = LeaderboardAvatars.Any(), ModMin = min, ModMax = max, UniqueId = uniqueId,
        };
    }

    private Participant AddRow(string name, double soft, string? avatarId)
    {
        var row = _rows[name] = new Participant(name, soft, avatarId);
        Participants.Add(row);
        return row;
    }
}
