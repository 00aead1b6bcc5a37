using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>The fields of the factory and the people who work there, without the rest of the game.</summary>
internal sealed class Farm : IDisposable
{
    private readonly Dictionary<string, double> _paid = [];
    private DataBaseController _database = null!;

    public Farm()
    {
        Neighbours.Answer((IVipManagers it) => it.GetVipMangerEffect1ByType(default), 1f);
        Neighbours.Answer((IVipManagers it) => it.GetVipMangerEffect2ByType(default), 1f);
        Neighbours.Answer((IParkCityTradePosts it) => it.GetTradePostEffectValue(default, ""), 1f);
        Neighbours.Answer((IPlayerOfficeModifiers it) => it.GetOfficeEffectByType(default), 1f);
        Neighbours.Answer((ITrees it) => it.GetTreeEffect("", default), 1f);
        Neighbours.Answer((ISpeedMod it) => it.SpeedModifier, 1f);
        Neighbours.Answer((IIncomeMod it) => it.IncomeModifier(default, 0), 1d);
        Neighbours.Answer((IPrestige it) => it.CurrentTier, _ => Tier);
        Neighbours.Answer((ITutorialBehaviour it) => it.IsTutorialStepCompleted(default), true);
        Neighbours.Answer((ISoftCurrency it) => it.SoftCurrencyPurchase(0),
            arguments => (double)arguments[0]! is > 0 and < double.MaxValue && CanPay);
        Neighbours.When((ISoftCurrency it) => it.EarnSoftCurrency("", "", 0), arguments =>
        {
            string who = (string)arguments[0]!;
            _paid[who] = Paid(who) + (double)arguments[2]!;
        });
        Start();
    }

    public TestHost Host { get; } = new(start: GameScenes.Register);

    public Neighbours Neighbours { get; } = new();

    public BrigadesCoordinationController Controller { get; private set; } = null!;

    public BerryFieldController Field => Controller.Fields[0];

    public BerryGenerationDataContainer Data { get; private set; } = null!;

    public int Tier { get; set; } = 1;

    public bool CanPay { get; set; } = true;

    public double Paid(string who) => _paid.TryGetValue(who, out double sum) ? sum : 0;

    /// <summary>The game begins, or is started again.</summary>
    public void Start()
    {
        Host.Restart();
        SceneObject.Copy(FactoryTown.Build());
        var bundles = new BundleController(CityEventType.None);
        Neighbours.Surround(new ProducePoolController(), bundles).Init();
        Controller = Neighbours.Surround(new BrigadesCoordinationController(), bundles, ViewHolder.GetView<FieldsView>()!);
        _database = new DataBaseController(CityEventType.None);
        Controller.AcquireDatabase(_database);
        Data = GameDataBase.Load<GameData>(GameDataBase.GameDataID).PrepareContainer<BerryGenerationDataContainer>();
        Controller.AcquireGameData(Data);
        GameTime.Cache();
        Controller.Init();
        Host.Add<Clockwork>().Controller = Controller;
    }

    /// <summary>Changes what the next start finds.</summary>
    public void EditSaved<T>(string key, Action<T> edit) where T : class
    {
        var value = new DbValue<T?>(_database, key, null, SaveType.CityDependent);
        edit(value.Value!);
        value.Save();
    }

    public void Dispose() => Host.Dispose();

    /// <summary>Lets the fields tick.</summary>
    private sealed class Clockwork : Component
    {
        public BrigadesCoordinationController Controller { get; set; } = null!;

        protected override void OnStep()
        {
            GameTime.Cache();
            Controller.FixedTick();
        }

        protected override void OnFrame()
        {
            GameTime.Cache();
            Controller.Tick();
        }
    }
}
