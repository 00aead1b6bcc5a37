namespace Velmora.Game;

/// <summary>Pays the rewards of one event, and notes what the player is to be shown.</summary>
internal sealed class EventPayout
{
    private const string Label = "reward", Free = "free";

    [Inject] private IGetManager _managers = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private ISalesManagers _salesManagers = null!;
    [Inject] private IBattlePassPurchase _battlePass = null!;

    private readonly PayoutSource _source, _ofCoins;
    private readonly Payout _payout;

    public EventPayout(CityEventType city)
    {
        _source = new($"event {city.LowerName()}", Label, Label, Free);
        _ofCoins = new("event", city.LowerName(), Label, Free) { CoinsGroup = "event" };
        _payout = Payout.From(_source);
    }

    /// <summary>Their content is paid; they are opened after the other rewards are shown.</summary>
    public IReadOnlyList<LootboxInstance> Boxes => _payout.Boxes;

    /// <summary>Equal rewards are added up. The first card of a manager leads.</summary>
    public List<(Reward Reward, double Amount)> Shown
    {
        get
        {
            var card = _payout.Effects.Keys.FirstOrDefault(static reward => reward is ManagerCardReward);
            return [.. _payout.Effects.OrderByDescending(it => it.Key == card).Select(static it => (it.Key, it.Value))];
        }
    }

    public void Pay(EventRewards row)
    {
        Pay(row.TypeReward1, row.ValueReward1);
        Pay(row.TypeReward2, row.ValueReward2);
    }

    private void Pay(string? text, int count)
    {
        if (EventPrizes.IsNothing(text)) return;
        var reward = Reward.Parse(text!);
        _payout.Source = reward is ManagerCoinReward ? _ofCoins : _source;
        switch (reward)
        {
            case PassPointReward when !_battlePass.IsActiveInTest:
                break;
            case DrawnCardReward { Pool: CardPool.Legendary }:
                AddCards(_vipManagers.GetAllAvailableVipManagers, count);
                break;
            case DrawnCardReward { Pool: CardPool.Sales }:
                AddCards(_salesManagers.GetActiveSalesManagers, count);
                break;
            case ManagerCardReward:
                AddCards(_managers.GetManagerByID(text!) is { } named ? [named] : [], count);
                break;
            default:
                _payout.Add(reward, count);
                if (reward is BoxReward { OpensAtOnce: true }) _payout.Note(reward, count);
                break;
        }
    }

    /// <summary>
    /// All go to one of the managers who can still rise. Where there is none, a player who has no crystals from this event yet gets one.
    /// </summary>
    private void AddCards(IEnumerable<IManager> managers, int count)
    {
        if (managers.Where(static it => !it.IsMaxLevel).RandomElementNullable() is { } manager) _payout.AddCards(manager, count);
        else if (!_payout.Effects.Keys.Any(static reward => reward is CrystalReward)) _payout.Add("hard", 1);
    }
}
