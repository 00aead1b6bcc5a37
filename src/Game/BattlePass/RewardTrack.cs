using System.Globalization;

namespace Velmora.Game;

/// <summary>One side of a level.</summary>
/// <param name="Name">As the sheet has it.</param>
public readonly record struct PassReward(string Name, int Amount)
{
    public const string None = "none";
}

public enum PassRewardState
{
    /// <summary>The level has nothing on this side.</summary>
    Empty,
    Locked,
    Open,
    Taken,
}

/// <summary>The levels of a season with their free and golden rewards. Past the sheet's end its last golden reward comes again and again.</summary>
public sealed class RewardTrack(IDataBase db, PassSeason season, PassPremium premium)
{
    private readonly DbValue<BattlePassRewardSnapshots?> _saved = new(db, "BattlePassReward", null, SaveType.CityIndependent);
    private List<BattlePassRewardSnapshot> _levels = [];
    private BattlePassRewardsData[] _table = [];

    public IReadOnlyList<BattlePassRewardSnapshot> Levels => _levels;

    /// <summary>How many rewards wait to be taken.</summary>
    public int OpenCount => _levels.Sum(OpenSidesOf);

    /// <summary>Nothing is left to gain before the last level of the sheet.</summary>
    public bool CanRestart => season.Level >= _table.Length - 1 && !_levels.Any(level => level.Level < _table.Length && OpenSidesOf(level) > 0);

    /// <summary>The first level with something for this player, reached or not.</summary>
    public int Focus => _levels.Find(level => IsToCome(level, false) || premium.IsOwned && IsToCome(level, true))?.Level ?? season.Level;

    /// <summary>All golden rewards of a sheet, each kind with its sum.</summary>
    public static PassReward[] GetPremiumRewards(IEnumerable<BattlePassRewardsData> table) =>
    [
        .. table.Where(static row => row.PremiumName != PassReward.None)
            .GroupBy(static row => row.PremiumName, static (name, rows) => new PassReward(name, rows.Sum(static row => row.PremiumValue))),
    ];

    public void Load(BattlePassRewardsData[] table)
    {
        _table = table;
        if (_saved.Value is { } saved) _levels = [.. saved.Snapshots];
        else Clear();
        Extend();
    }

    public void Clear() => _levels = [.. _table.Select(static row => new BattlePassRewardSnapshot { ID = row.ID, Level = row.Level })];

    /// <summary>From the last level of the sheet on, the track is always one level ahead of the player.</summary>
    public void Extend()
    {
        if (season.Level < _table.Length) return;
        for (int level = _levels.Count + 1; level <= season.Level + 1; level++)
            _levels.Add(new() { ID = level.ToString(CultureInfo.InvariantCulture), Level = level, TakenFree = true });
    }

    public BattlePassRewardSnapshot? Find(int level) => _levels.Find(other => other.Level == level);

    public BattlePassRewardsData RowOf(BattlePassRewardSnapshot level) => _table[Math.Clamp(level.Level, 1, _table.Length) - 1];

    public PassReward RewardOf(BattlePassRewardSnapshot level, bool isPremium)
    {
        var row = RowOf(level);
        return isPremium ? new(row.PremiumName, row.PremiumValue) : new(row.FreeName, row.FreeValue);
    }

    public PassRewardState StateOf(BattlePassRewardSnapshot level, bool isPremium)
    {
        if (RewardOf(level, isPremium).Name == PassReward.None) return PassRewardState.Empty;
        if (level.IsTaken(isPremium)) return PassRewardState.Taken;
        return level.Level > season.Level || isPremium && !premium.IsOwned ? PassRewardState.Locked : PassRewardState.Open;
    }

    public void MarkTaken(BattlePassRewardSnapshot level, bool isPremium)
    {
        if (isPremium) level.TakenPremium = true;
        else level.TakenFree = true;
        Save();
    }

    public void Save() => _saved.Save(new() { Snapshots = [.. _levels] });

    private int OpenSidesOf(BattlePassRewardSnapshot level) =>
        (StateOf(level, false) == PassRewardState.Open ? 1 : 0) + (StateOf(level, true) == PassRewardState.Open ? 1 : 0);

    private bool IsToCome(BattlePassRewardSnapshot level, bool isPremium) =>
        StateOf(level, isPremium) is PassRewardState.Open or PassRewardState.Locked;
}
