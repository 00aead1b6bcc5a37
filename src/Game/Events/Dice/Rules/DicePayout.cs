/*
 * Turns the outcome of a dice move into rewards. Pay claims the sectors one by one through
 * ClaimSingleReward, which names the source of the payout, pays, and folds the payout's effects
 * into _rewardsList through AddReward. That list, _moves and LapsCount build up over several moves
 * until TakeWinnings hands them over and starts them again from nothing. The injected fields must
 * be filled before the first Pay.
 */
namespace Velmora.Game;

/// <summary>Pays the sectors of a move, and notes what the player has yet to be shown.</summary>
internal sealed class DicePayout(CityEventType city)
{
    private const string Rolls = "dice roll", Dice = "dice", Free = "free";

    [Inject] private ISoftCurrency _soft = null!;
    [Inject] private IGetProductionIncome _income = null!;
    [Inject] private IManufacturerManagers _manufacturers = null!;
    [Inject] private ITransportationManagers _drivers = null!;
    [Inject] private IStorageManagers _storekeepers = null!;
    [Inject] private IGetManager _managers = null!;

    /// <summary>One entry for each kind; the latest stands last.</summary>
    private readonly OrderedDictionary<Reward, double> _rewardsList = [];

    private int _moves;

    public int LapsCount { get; private set; }

    private string[] ProductionManagers =>
        [.. _manufacturers.GetAllManufacturerManagers, .. _drivers.GetAllTransportationManagers, .. _storekeepers.GetAllStorageManagers];

    private string EventLabel => $"event {city.LowerName()}";

    public void Pay(DiceMove move, IReadOnlyList<DiceGameRewardDataItem> sectors)
    {
        // Sector 0 is claimed once more for each lap: paid sectors 3 and 7 with two laps claim 3,
        // 7, 0, 0. An index outside the list throws before the lap and the move are counted.
        foreach (int sector in move.PaidSectors.Concat(Enumerable.Repeat(0, move.Laps)))
            ClaimSingleReward(sectors[sector], move.IsSuperGame);
        LapsCount += move.Laps;
        _moves++;
        AutoSaver.SaveSoon();
    }

    /// <summary>Everything since it was last asked.</summary>
    public DiceWinnings TakeWinnings()
    {
        // The rewards are copied into an array here, so clearing the list below does not empty
        // what the caller receives.
        var winnings = new DiceWinnings([.. _rewardsList.Select(static reward => (reward.Value, reward.Key))], _moves, LapsCount);
        _rewardsList.Clear();
        _moves = LapsCount = 0;
        return winnings;
    }

    private void ClaimSingleReward(DiceGameRewardDataItem sector, bool isSuperGame)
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
                // Money goes straight to the soft currency; the note is what brings it into the
                // effects that are read below.
                double coins = _income.ProductionIncome * value;
                _soft.AddSoftCurrency("TBD", "TBD", coins);
                payout.Note(reward, coins);
                break;
            case DrawnCardReward:
                // Fractions of a card round up, so 1.2 pays 2 cards.
                payout.AddCards(_managers.GetManagerByID(ProductionManagers.RandomElement())!, (int)MathF.Ceiling(value));
                break;
            default:
                // Dice moves round to the nearest whole number, other rewards lose their fraction:
                // 2.9 gives 3 moves, but 2 of anything else.
                payout.Add(reward, (int)(reward is DiceMoveReward ? MathF.Round(value) : value));
                break;
        }
        foreach (var (paid, amount) in payout.Effects) AddReward(amount, paid);
    }

    private void AddReward(double amount, Reward reward)
    {
        // Removing before adding moves the reward to the end, which setting its value in place
        // would not do. With A 5 and B 2, another 3 of A leaves B 2, A 8. For a new reward, before
        // is 0.
        _rewardsList.Remove(reward, out double before);
        _rewardsList.Add(reward, before + amount);
    }
}

/// <summary>What a move, or a run of moves, has brought.</summary>
public sealed record DiceWinnings((double Amount, Reward Reward)[] Rewards, int Moves, int Laps);
