using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The player buys the first truck, and rides along to the depot.</summary>
internal sealed class HireBerryTruckTutorialStep : StepBase
{
    private const double Price = 100;

    /// <summary>Seconds after which the tutor no longer waits for a truck that has nowhere to unload.</summary>
    private const double LongestRide = 45;

    [Inject] private IInitCurrency _money = null!;
    [Inject] private IBerryTruckController _trucks = null!;
    [Inject] private IBerryFieldStorage _berryFieldStorage = null!;
    [Inject] private ITransportPurchase _purchase = null!;
    [Inject] private TransportingWindow _window = null!;
    [Inject] private ActivateProductionWindowButton _button = null!;
    [Inject] private FieldsView _fields = null!;

    private double _rideEnd;

    public override TutorialStep StepType => TutorialStep.HireBerryTruck;

    public override bool CanStart => _berryFieldStorage.GetFieldsWithBoxes().Length > 0;

    public override void OnInjection()
    {
        base.OnInjection();
        _trucks.AddLoaderStateChangeCallback((truck, state) =>
        {
            if (truck == 0 && state == typeof(UnloadingState)) _rideEnd = 0;
        });
    }

    protected override void OnStepStarted()
    {
        if (_berryFieldStorage.ItemsInStorage(0) == 0) _berryFieldStorage.AddToStorage(0, 1);
        _button.SetVisible(true);
    }

    protected override IEnumerable<ICommand> CreateCommands()
    {
        var follow = new CameraFollowObjectCommand(ExecuteCallback, Tutorial.Camera, () => _trucks.GetObjectToFollow(0), Tutorial.CoroutineStarter);
        return
        [
            Lock(_window),
            LookAt(() => _fields.Fields[0].Object, seconds: .5f),
            .. Talk(7),
            Unlock(_window),
            OpenWith(_button, _window),
            new SetSoftCurrencyCommand(ExecuteCallback, _money, Price),
            Lock(_window),
            ClickOn(() => _window[Tab.BuyBerryTruck].BuyButton.Rect),
            Do(_purchase.PurchaseBerryLoader),
            Unlock(_window),
            Close(_window),
            Lock(_window),
            Do(() => _rideEnd = Clock.Time + LongestRide),
            LookAt(() => SleeperOf(_trucks), seconds: .5f, Near),
            follow,
            new ActivateEntityCommand(ExecuteCallback, _trucks),
            Zoom(Usual, seconds: 1),
            WaitUntil(() => _trucks.Count == 0 || Clock.Time > _rideEnd),
            follow,
            .. Talk(31),
            Unlock(_window),
        ];
    }
}
