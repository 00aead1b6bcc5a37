namespace Velmora.Game;

/// <summary>Pays the sectors of a move, and keeps count of what the player has yet to be told of.</summary>
internal sealed class DicePayout(CityEventType city)
{
    private const string Rolls = "dice roll", Dice = "dice", Free = "free";

    [Inject] private ISoftCurrency _soft = null!;
    [Inject] private IGetProductionIncome _income = null!;
    [Inject] private IManufacturerManagers _manufacturers = null!;
    [Inject] private ITransportationManagers _drivers = null!;
    [Inject] private IStorageManagers _storekeepers = null!;
    [Inject] private IGetManager _managers = null!;

    private readonly List<(int Sector, (double Amount, string Key)[] Rewards)> _untold = [];
    private int _moves;

    public int LapsCount { get; private set; }

    private string[] ProductionManagers =>
        [.. _manufacturers.GetAllManufacturerManagers, .. _drivers.GetAllTransportationManagers, .. _storekeepers.GetAllStorageManagers];

    private string EventLabel => $"event {city.LowerName()}";

    public void Pay(DiceMove move, IReadOnlyList<DiceGameRewardDataItem> sectors)
    {
        foreach (int sector in move.PaidSectors.Concat(Enumerable.Repeat(0, move.Laps)))
            _untold.Add((sector, ClaimSingleReward(sectors[sector], move.IsSuperGame)));
        LapsCount += move.Laps;
        _moves++;
        AutoSaver.SaveSoon();
    }

    /// <summary>How much of a currency the player has without knowing it.</summary>
    public double Untold(string currency) => _untold.SelectMany(static prize => prize.Rewards)
        .Where(reward => reward.Key.StartsWith(currency, StringComparison.Ordinal)).Sum(static reward => reward.Amount);

    /// <summary>To be told while the car stands on that sector; none where it only passes through.</summary>
    public (double Amount, string Key)[] TakePrize(int sector)
    {
        int place = _untold.FindIndex(prize => prize.Sector == sector);
        if (place < 0) return [];
        var rewards = _untold[place].Rewards;
        _untold.RemoveAt(place);
        return rewards;
    }

    /// <summary>Everything that was not told yet. There is one entry for each kind; the latest stands last.</summary>
    public DiceWinnings TakeWinnings()
    {
        var rewards = new OrderedDictionary<string, double>();
        foreach (var (amount, key) in _untold.SelectMany(static prize => prize.Rewards))
        {
            double before = rewards.GetValueOrDefault(key);
            rewards.Remove(key);
            rewards.Add(key, before + amount);
        }
        var winnings = new DiceWinnings([.. rewards.Select(static reward => (reward.Value, reward.Key))], _moves, LapsCount);
        _untold.Clear();
        _moves = LapsCount = 0;
        return winnings;
    }

    private (double Amount, string Key)[] ClaimSingleReward(DiceGameRewardDataItem sector, bool isSuperGame)
    {
        var reward = Reward.Parse(sector.CurrentReward(isSuperGame));
        var (value, game) = (sector.CurrentValue(isSuperGame), isSuperGame ? "super" : "simple");
        var payout = Payout.From(reward switch
        {
            ManagerCoinReward => new(EventLabel, Dice, game, Free) { CoinsGroup = EventLabel },
            DiceMoveReward => new(Dice, EventLabel, game, Free),
            _ => new(Rolls, game, Dice, Free),
        });
        switch (reward)
        {
            case MoneyReward: // minutes of the city's income
                double coins = _income.ProductionIncome * value;
                _soft.AddSoftCurrency("TBD", "TBD", coins);
                payout.Note($"soft{city}", coins);
                break;
            case DrawnCardReward:
                payout.AddCards(_managers.GetManagerByID(ProductionManagers.RandomElement())!, (int)MathF.Ceiling(value));
                break;
            default:
                payout.Add(reward, (int)(reward is DiceMoveReward ? MathF.Round(value) : value));
                break;
        }
        return [.. payout.Effects.Select(static effect => (effect.Value, effect.Key))];
    }
}

/// <summary>What a move, or a run of moves, has brought.</summary>
public sealed record DiceWinnings((double Amount, string Key)[] Rewards, int Moves, int Laps);
