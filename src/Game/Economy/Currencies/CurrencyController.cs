namespace Velmora.Game;

/// <summary>Keeps the balances of all currencies. Every change is saved at once, and only then told to others.</summary>
public sealed partial class CurrencyController :
    IInit, ILateInit, IDatabaseUser, ISavable, IResetEventData, IHardCurrency, ISoftCurrency, IManagerPointCurrency, IInitCurrency, IMedalCurrency,
    IParkSoftCurrency, ICurrencyCheats, IMiniGameTicketsCurrency
{
    private const string
        FirstInitSnapName = "currency.first_init_required",
        SoftSnapName = "currency.soft",
        ManagersPointsSnapName = "currency.manger_points";

    /// <summary>What an event city begins with.</summary>
    private const double EventStartBalance = 50;

    /// <summary>Stands in the place of crystals that have moved to their new key.</summary>
    private const int Moved = -666;

    [Inject] private IAnalyticsController _stats = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private IPigBank _pigBank = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ICloudSave _cloudSave = null!;
    [Inject] private ITaskBehaviour _taskBehaviour = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private CurrencyPanelView? _currencyPanel = null;

    private IDataBase _db = null!;
    private DbValue<bool> _firstInit = null!;

    public void AcquireDatabase(IDataBase db)
    {
        _db = db;
        _firstInit = new DbValue<bool>(db, FirstInitSnapName, true, SaveType.CityDependent);
        _soft = new Balance<double>(new(db, SoftSnapName, 0, SaveType.CityDependent))
        {
            Buttons = SoftMoneyButton.OnSoftCurrencyChanged,
            Hud = value => _currencyPanel?.SetSoftValue(Utils.ShortString(value)),
        };
        _hard = new Balance<int>(new(db, "currency.hardSecured", 0, SaveType.CityIndependent))
        {
            Buttons = HardMoneyButton.OnHardCurrencyChanged,
            Hud = value => _currencyPanel?.SetHardValue(Utils.ShortStringRound(value)),
        };
        _managerPoints = new Balance<int>(new(db, ManagersPointsSnapName, 0, SaveType.CityDependent))
        {
            Hud = value => _currencyPanel?.SetManagerPointsValue(Utils.ShortStringRound(value)),
        };
        _medals = new Balance<int>(new(db, "currency.medals", 30, SaveType.CityIndependent))
        {
            Hud = value => _currencyPanel?.SetMedalValue(Utils.ShortStringRound(value)),
        };
        _parkSoft = new Balance<double>(new(db, "currency.park", 0, SaveType.CityIndependent))
        {
            Buttons = ParkSoftMoneyButton.OnParkSoftCurrencyChanged,
            Hud = value => _currencyPanel?.SetParkSoftValue(Utils.ShortStringRound(value)),
        };
        _miniGameTickets = new Balance<int>(new(db, "miniGameTickets", 0, SaveType.CityIndependent))
        {
            Hud = value => _currencyPanel?.SetMiniGameTiketsAmount(value.ToString()),
        };
        MoveHardCurrency();
    }

    public void Init()
    {
        SoftMoneyButton.SetCurrentCityEvent(_cityEvents.CurrentCityEvent);
        _soft.Refresh();
        _hard.Refresh();
        _managerPoints.Refresh();
        _medals.Refresh();
        _parkSoft.Refresh();
        _miniGameTickets.Refresh();
        AddCheats();
    }

    /// <summary>A city, and the factory in every tier, begins with some money.</summary>
    public void LateInit()
    {
        if (!_firstInit.Value) return;
        AddSoftCurrency("", "", _cityEvents.InEventCity ? EventStartBalance : _prestige.StartingSoftBalance);
        _firstInit.Save(false);
    }

    public void Save()
    {
        _soft.Save();
        _hard.Save();
        _managerPoints.Save();
        _medals.Save();
    }

    /// <summary>A new tier begins with its own money.</summary>
    public void Reset()
    {
        _firstInit.Save(true);
        _soft.Set(0);
    }

    /// <summary>The event's city begins with an empty purse.</summary>
    public void ResetEventData(ICityEvent startedEvent)
    {
        new DbValue<bool>(_db, FirstInitSnapName, true, startedEvent.Type).Save(true);
        new DbValue<double>(_db, SoftSnapName, 0, startedEvent.Type).Save(0);
        new DbValue<int>(_db, ManagersPointsSnapName, 0, startedEvent.Type).Save(0);
    }

    /// <summary>Takes over, once, the crystals of older saves. The mark on the old key tells of a move that was cut short.</summary>
    private void MoveHardCurrency()
    {
        var old = new DbValue<int>(_db, "currency.hard", 0, SaveType.CityIndependent);
        var isMoved = new DbValue<bool>(_db, "currency.hardMigration", false, SaveType.CityIndependent);
        if (isMoved.Value) return;
        if (old.Value != Moved)
        {
            _hard.Set(old.Value);
            old.Save(Moved);
        }
        isMoved.Save(true);
    }
}
