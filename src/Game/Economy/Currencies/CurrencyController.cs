/*
 * Holds one Balance for each of six currencies and adds what a payment sets off: listeners,
 * statistics, tasks, the pig bank and the cloud save. AcquireDatabase has to run first, because it
 * makes the balances; Init then shows them and LateInit pays the starting money. A payment changes
 * its Balance and calls Refresh, which tells buttons, listeners and the panel the new total, while
 * listeners for gains get the amount. A purchase checks its price first and returns false with
 * nothing changed. Reset and ResetEventData only prepare a new start, which a later LateInit
 * completes.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps the balances of all currencies. Every change is saved at once, and only then told to others.</summary>
public sealed class CurrencyController :
    IInit, ILateInit, IDatabaseUser, ISavable, IResetEventData, IHardCurrency, ISoftCurrency, IManagerPointCurrency, IInitCurrency, IMedalCurrency,
    IParkSoftCurrency, ICurrencyCheats, IMiniGameTicketsCurrency
{
    /// <summary>What an event city begins with.</summary>
    private const double EventStartBalance = 50;

    /// <summary>Stands in the place of crystals that have moved to their new key.</summary>
    private const int Moved = -666;

    /// <summary>What the pig bank gets for every crystal.</summary>
    private const int PigBankShare = 3, PigBankShareInTest = 10;

    /// <summary>The money that only an event city has, by city.</summary>
    private static readonly Progression[]
        CitySoft = [Progression.None, Progression.SpaceSoft, Progression.SkySoft, Progression.AsiaSoft, Progression.WaterSoft],
        CityCoins =
        [
            Progression.None, Progression.ManagerCoinsSpace, Progression.ManagerCoinsSky, Progression.ManagerCoinsAsia, Progression.ManagerCoinsWater,
        ];

    [Inject] private IAnalyticsController _stats = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private IPigBank _pigBank = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ICloudSave _cloudSave = null!;
    [Inject] private ITaskBehaviour _taskBehaviour = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    /// <summary>
    /// May be missing: the Hud actions below look it up at each call and skip a panel that is not
    /// there.
    /// </summary>
    [Inject] private CurrencyPanelView? _currencyPanel = null;

    private DbValue<bool> _firstInit = null!;
    /// <summary>
    /// Both carry amounts, not totals. AddSoftCurrency raises the first for any money paid in,
    /// while the second is raised only by EarnSoftCurrency.
    /// </summary>
    private readonly Listeners<double> _softIncrease = new(), _softEarned = new();
    private readonly HashSet<Action<double>> _softIncreaseListeners = [];
    private Balance<double> _soft = null!;
    private readonly Listeners<double> _onCurrencyPurchase = new();
    private Balance<int> _hard = null!;
    private readonly Listeners<double> _onParkSoftAdd = new();
    private Balance<double> _parkSoft = null!;
    private readonly Listeners<double> _onMedalsAdd = new();
    private Balance<int> _managerPoints = null!, _medals = null!, _miniGameTickets = null!;

    public void AcquireDatabase(IDataBase db)
    {
        // True by default, so a city without a save counts as new and LateInit gives it money.
        _firstInit = new DbValue<bool>(db, "currency.first_init_required", true, SaveType.CityDependent);
        _soft = new Balance<double>(new(db, "currency.soft", 0, SaveType.CityDependent))
        {
            IsEarnedAllTheTime = true,
            Buttons = SoftMoneyButton.OnSoftCurrencyChanged,
            Hud = value => _currencyPanel?.SetSoftValue(Utils.ShortString(Utils.RoundDown(value))),
        };
        _hard = new Balance<int>(new(db, "currency.hardSecured", 0, SaveType.CityIndependent))
        {
            Buttons = HardMoneyButton.OnHardCurrencyChanged,
            Hud = value => _currencyPanel?.SetHardValue(Utils.ShortBalance(value)),
        };
        _managerPoints = new Balance<int>(new(db, "currency.manger_points", 0, SaveType.CityDependent))
        {
            Hud = value => _currencyPanel?.SetManagerPointsValue(Utils.ShortBalance(value)),
        };
        _medals = new Balance<int>(new(db, "currency.medals", 30, SaveType.CityIndependent))
        {
            Hud = value => _currencyPanel?.SetMedalValue(Utils.ShortBalance(value)),
        };
        _parkSoft = new Balance<double>(new(db, "currency.park", 0, SaveType.CityIndependent))
        {
            IsEarnedAllTheTime = true,
            Buttons = ParkSoftMoneyButton.OnParkSoftCurrencyChanged,
            Hud = value => _currencyPanel?.SetParkSoftValue(Utils.ShortBalance(value)),
        };
        _miniGameTickets = new Balance<int>(new(db, "miniGameTickets", 0, SaveType.CityIndependent))
        {
            Hud = value => _currencyPanel?.SetMiniGameTiketsAmount(value.ToString()),
        };
        // Needs _hard, so it comes after the balances are made. It tells no listener itself; the
        // refresh in Init shows the moved crystals.
        MoveHardCurrency(db);
    }

    public void Init()
    {
        // The city is set before _soft.Refresh, which calls the same SoftMoneyButton with the
        // balance.
        SoftMoneyButton.SetCurrentCityEvent(_cityEvents.CurrentCityEvent);
        _soft.Refresh();
        _hard.Refresh();
        _managerPoints.Refresh();
        _medals.Refresh();
        _parkSoft.Refresh();
        _miniGameTickets.Refresh();
        _cheats.RegisterTab(MakeCheats().MakeTab());
    }

    /// <summary>A city, and the factory in every tier, begins with some money.</summary>
    public void LateInit()
    {
        if (!_firstInit.Value) return;
        // Passes through AddSoftCurrency, so it reaches increase listeners and tasks as well, but
        // not the earnings listeners.
        AddSoftCurrency("", "", _cityEvents.InEventCity ? EventStartBalance : _prestige.StartingSoftBalance);
        // Without this, each later start would pay the money again. The flag belongs to the city,
        // so another city still gets its own.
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
        // The flag makes the next LateInit pay starting money again, on top of the 0 set here.
        // Neither line tells listeners; they hear of the change at the next refresh.
        _firstInit.Save(true);
        _soft.Set(0);
    }

    /// <summary>The event's city begins with an empty purse.</summary>
    public void ResetEventData(ICityEvent startedEvent)
    {
        // Writes under the type of the started event instead of the current city, and tells no
        // listener. The raised flag lets LateInit pay the 50 there.
        _firstInit.SaveIn(startedEvent.Type, true);
        _soft.ClearIn(startedEvent.Type);
        _managerPoints.ClearIn(startedEvent.Type);
    }

    /// <summary>Takes over, once, the crystals of older saves. The mark on the old key tells of a move that was cut short.</summary>
    private void MoveHardCurrency(IDataBase db)
    {
        var old = new DbValue<int>(db, "currency.hard", 0, SaveType.CityIndependent);
        var isMoved = new DbValue<bool>(db, "currency.hardMigration", false, SaveType.CityIndependent);
        if (isMoved.Value) return;
        // With 250 old crystals, _hard becomes 250, the old key -666 and the flag true. If the run
        // stops before the mark, 250 is set again, not added; if it stops after the mark, only the
        // flag is still to be written, and -666 is not taken for a balance.
        if (old.Value != Moved)
        {
            _hard.Set(old.Value);
            old.Save(Moved);
        }
        isMoved.Save(true);
    }

    // ---------- the money of the factory ----------

    public double SoftCurrBalance => _soft.Value;

    /// <summary>
    /// Increase listeners and tasks run once the balance has been changed and shown, so they can
    /// read the new total. They get the full value even if the balance stopped at its maximum.
    /// </summary>
    public void AddSoftCurrency(string actionGroup, string actionName, double value)
    {
        _soft.Add(value);
        _soft.Refresh();
        _softIncrease.Raise(value);
        CountTowardsTasks("Soft", CitySoft, value);
    }

    /// <summary>
    /// For money that earnings listeners should hear of; they are told last, after the increase
    /// listeners and tasks.
    /// </summary>
    public void EarnSoftCurrency(string actionGroup, string actionName, double value)
    {
        AddSoftCurrency(actionGroup, actionName, value);
        _softEarned.Raise(value);
    }

    public bool SoftCurrencyAvailable(double value) => value > 0 && value <= SoftCurrBalance;

    public bool SoftCurrencyPurchase(double price)
    {
        if (!SoftCurrencyAvailable(price)) return false;
        _soft.Add(-price);
        _soft.Refresh();
        return true;
    }

    public void AddSoftCurrencyListener(Action<double> listener) => _soft.Listen(listener);

    public void AddSoftCurrencyIncreaseListener(Action<double> listener)
    {
        // The set remembers who listens, so a second registration is ignored. Unlike
        // Balance.Listen, this tells the listener nothing until the next gain.
        if (_softIncreaseListeners.Add(listener)) _softIncrease.Add(listener);
    }

    public void AddEarningsListener(Action<double> listener) => _softEarned.Add(listener);

    public void InitForTutorial(double value)
    {
        // A repeated call takes no money away: a balance above value stays. A lower one is set to
        // value, without telling increase listeners or tasks.
        if (value < SoftCurrBalance) return;
        _soft.Set(value);
        _soft.Refresh();
    }

    // ---------- crystals ----------

    public event Action<double>? OnCurrencyPurchase { add => _onCurrencyPurchase.Add(value!); remove => _onCurrencyPurchase.Remove(value!); }

    public int HardCurrBalance => _hard.Value;

    public void AddHardCurrency(string actionGroup, string actionName, string objectName, int value, string actionBy)
    {
        _hard.Add(value);
        _hard.Refresh();
        _stats.OnGoldAction(GoldAction.Get, actionGroup, actionName, objectName, value, actionBy);
    }

    public bool HardCurrencyAvailable(int value) => value >= 1 && value <= HardCurrBalance;

    public bool HardCurrencyPurchase(string actionGroup, string actionName, string objectName, int price)
    {
        if (!HardCurrencyAvailable(price)) return false;
        _hard.Add(-price);
        // The price is off the balance before the cloud save is asked for, so a copy made then
        // holds the new amount.
        Isolated.Run(_cloudSave.SaveOnCloud);
        _stats.OnGoldAction(GoldAction.Spent, actionGroup, actionName, objectName, price);
        _pigBank.Add(price * (_pigBank.Is081ActiveInTest ? PigBankShareInTest : PigBankShare), actionGroup);
        // These listeners run before the refresh: HardCurrBalance is already lower, but the
        // buttons and the panel have not been told yet.
        _onCurrencyPurchase.Raise(price);
        _hard.Refresh();
        return true;
    }

    // ---------- the credits of the park ----------

    public event Action<double>? OnParkSoftAdd { add => _onParkSoftAdd.Add(value!); remove => _onParkSoftAdd.Remove(value!); }

    public double ParkSoftBalance => _parkSoft.Value;

    public void AddParkSoftCurrency(double value)
    {
        _parkSoft.Add(value);
        _parkSoft.Refresh();
        _onParkSoftAdd.Raise(value);
    }

    public bool ParkSoftCurrencyAvailable(double value) => value <= ParkSoftBalance;

    public bool ParkSoftCurrencyPurchase(string actionGroup, string actionName, string objectName, double price)
    {
        if (!ParkSoftCurrencyAvailable(price)) return false;
        _parkSoft.Add(-price);
        Isolated.Run(_cloudSave.SaveOnCloud);
        if (actionGroup.Length > 0 && actionName.Length > 0 && objectName.Length > 0)
            _stats.OnParkCreditsAction(GoldAction.Spent, actionGroup, actionName, objectName, (int)price);
        _parkSoft.Refresh();
        return true;
    }

    public void AddParkSoftCurrencyListener(Action<double> listener) => _parkSoft.Listen(listener);

    // ---------- coins for managers ----------

    public event Action<double>? OnMedalsAdd { add => _onMedalsAdd.Add(value!); remove => _onMedalsAdd.Remove(value!); }

    public int MangerPointBalance => _managerPoints.Value;

    public void AddManagerPointCurrency(string actionGroup, string actionName, string objectName, int value, string actionBy, bool sendStats)
    {
        _managerPoints.Add(value);
        // Despite its name, the event carries coins for managers; AddMedalCurrency does not raise
        // it. It runs before the refresh, when the balance has changed but is not yet shown.
        _onMedalsAdd.Raise(value);
        _managerPoints.Refresh();
        CountTowardsTasks("CoinsManagers", CityCoins, value);
        if (sendStats) _stats.OnManagerPoints("get", actionGroup, actionName, objectName, value, actionBy);
    }

    public bool MangerPointCurrencyAvailable(double value) => value <= MangerPointBalance;

    public bool ManagerPointCurrencyPurchase(string actionGroup, string actionName, string objectName, int price, bool sendStats)
    {
        if (!MangerPointCurrencyAvailable(price)) return false;
        _managerPoints.Add(-price);
        _managerPoints.Refresh();
        if (sendStats) _stats.OnManagerPoints("spent", actionGroup, actionName, objectName, price, "");
        return true;
    }

    public void AddManagerCurrencyListener(Action<int> listener) => _managerPoints.Listen(listener);

    // ---------- medals ----------

    public int MedalBalance => _medals.Value;

    public void AddMedalCurrency(string actionGroup, string actionName, string objectName, int value)
    {
        _medals.Add(value);
        _medals.Refresh();
        _stats.OnPrestigeMedals("get", actionGroup, actionName, objectName, value);
    }

    public bool MedalCurrencyAvailable(int value) => value >= 1 && value <= MedalBalance;

    public bool MedalCurrencyPurchase(string actionGroup, string actionName, string objectName, int price)
    {
        if (!MedalCurrencyAvailable(price)) return false;
        _medals.Add(-price);
        _medals.Refresh();
        _stats.OnPrestigeMedals("spent", actionGroup, actionName, objectName, price);
        return true;
    }

    public void AddMedalCurrencyListener(Action<int> listener) => _medals.Listen(listener);

    // ---------- tickets ----------

    public int MiniGameTicketsBalance => _miniGameTickets.Value;

    public void AddMiniGameTicketsCurrency(string actionGroup, string actionName, string source, int value)
    {
        _miniGameTickets.Add(value);
        _stats.OnMiniGameTickets("get", actionGroup, actionName, source, value);
        _miniGameTickets.Refresh();
    }

    public void SpendMiniGameTickets(string actionGroup, string actionName, string source, int value)
    {
        // Nothing is returned, so a call for 5 tickets with 3 in hand leaves no trace: no change,
        // no report.
        if (value > MiniGameTicketsBalance) return;
        _miniGameTickets.Add(-value);
        _stats.OnMiniGameTickets("spent", actionGroup, actionName, source, value);
        _miniGameTickets.Refresh();
    }

    /// <summary>
    /// Added to Listeners directly, so it hears nothing until the next refresh, whereas
    /// Balance.Listen would tell the balance at once.
    /// </summary>
    public void AddMiniGameTicketsCurrencyListener(Action<int> listener) => _miniGameTickets.Listeners.Add(listener);

    // ---------- tasks that ask to collect money ----------

    private void CountTowardsTasks(string currency, Progression[] byCity, double value)
    {
        // The arrays are indexed by the number of the city, so a new city needs an entry in both
        // or the index runs out of range. In city 2, 500 soft money counts first for SkySoft and
        // then for the common task; in city 0 only for the common one.
        var own = byCity[(int)_cityEvents.CurrentCityEvent];
        if (own != Progression.None) _taskBehaviour.ProcessActiveTaskChange(TaskType.Collect, own, own.ToString(), value);
        _taskBehaviour.ProcessActiveTaskChange(TaskType.Collect, Progression.None, currency, value);
    }

    // ---------- for testers ----------

    public void AddMoney() => MakeCheats().GiveMostSoft();

    /// <summary>
    /// Built afresh at each call but around the same Balance objects, so a cheat changes the real
    /// balances. A call before AcquireDatabase would hand over nulls.
    /// </summary>
    private MoneyCheats MakeCheats() => new(_soft, _parkSoft, _hard, _managerPoints, _medals, _miniGameTickets, _softIncrease);
}
