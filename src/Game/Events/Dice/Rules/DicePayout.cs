namespace Velmora.Game;

/// <summary>Pays the sectors of a move, and keeps count of what the player has yet to be told of.</summary>
internal sealed class DicePayout(CityEventType city)
{
    private const string Rolls = "dice roll", Dice = "dice", Free = "free";

    [Inject] private IDiceGame _diceGame = null!;
    [Inject] private ISoftCurrency _soft = null!;
    [Inject] private IHardCurrency _hard = null!;
    [Inject] private IManagerPointCurrency _managerCoins = null!;
    [Inject] private IGetProductionIncome _income = null!;
    [Inject] private IOffersCollector _heldOffers = null!;
    [Inject] private IManufacturerManagers _manufacturers = null!;
    [Inject] private ITransportationManagers _drivers = null!;
    [Inject] private IStorageManagers _storekeepers = null!;
    [Inject] private IGetManager _managers = null!;
    [Inject] private IAnalyticsController _analytics = null!;

    private readonly List<(double Amount, string Key)> _rewardsList = [];
    private int _moves;

    public int LapsCount { get; private set; }

    private string EventLabel => $"event {city.LowerName()}";

    public void Pay(DiceMove move, IReadOnlyList<DiceGameRewardDataItem> sectors)
    {
        foreach (int sector in move.PaidSectors) ClaimSingleReward(sectors[sector], move.IsSuperGame);
        for (int lap = 0; lap < move.Laps; lap++) ClaimSingleReward(sectors[0], move.IsSuperGame);
        LapsCount += move.Laps;
        _moves++;
        AutoSaver.SaveSoon();
    }

    /// <summary>Everything since it was last asked.</summary>
    public DiceWinnings TakeWinnings()
    {
        var winnings = new DiceWinnings([.. _rewardsList], _moves, LapsCount);
        _rewardsList.Clear();
        _moves = LapsCount = 0;
        return winnings;
    }

    private void ClaimSingleReward(DiceGameRewardDataItem sector, bool isSuperGame)
    {
        var (reward, value, game) = (sector.CurrentReward(isSuperGame), sector.CurrentValue(isSuperGame), isSuperGame ? "super" : "simple");
        switch (sector.Kind(isSuperGame))
        {
            case DiceReward.Soft:
                double coins = _income.ProductionIncome * value;
                _soft.AddSoftCurrency("TBD", "TBD", coins);
                AddReward(coins, $"soft{city}");
                break;
            case DiceReward.Hard:
                _hard.AddHardCurrency(Rolls, game, Dice, (int)value, Free);
                AddReward(value, "hard");
                break;
            case DiceReward.CoinsManagers:
                _managerCoins.AddManagerPointCurrency(EventLabel, Dice, game, (int)value, Free, sendStats: true);
                AddReward(value, $"managercoins{city}");
                break;
            case DiceReward.Lootbox:
                _heldOffers.TryStackOffer(reward, (int)value, refreshShopWindowAfter: false);
                _analytics.OnLootboxAction(Rolls, game, Dice, reward, (int)value, Free);
                AddReward(value, reward);
                break;
            case DiceReward.CardManagersProduction:
                GiveCards((int)MathF.Ceiling(value));
                break;
            case DiceReward.Cubes:
                int moves = (int)MathF.Round(value);
                _diceGame.CollectGameMoves(moves);
                _analytics.OnDiceGameMoveCollect(Dice, EventLabel, game, moves);
                AddReward(value, reward);
                break;
        }
    }

    private void GiveCards(int count)
    {
        string[] all = [.. _manufacturers.GetAllManufacturerManagers, .. _drivers.GetAllTransportationManagers, .. _storekeepers.GetAllStorageManagers];
        string id = all.RandomElement();
        _managers.GetManagerByID(id)!.CollectCards(count);
        AddReward(count, $"managerCard#{id}");
    }

    /// <summary>One entry for each kind; the latest stands last.</summary>
    private void AddReward(double amount, string key)
    {
        double before = _rewardsList.Find(entry => entry.Key == key).Amount;
        _rewardsList.RemoveAll(entry => entry.Key == key);
        _rewardsList.Add((before + amount, key));
    }
}

/// <summary>What a move, or a run of moves, has brought.</summary>
public sealed record DiceWinnings((double Amount, string Key)[] Rewards, int Moves, int Laps);
