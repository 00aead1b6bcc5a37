using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The ripe bushes run out, and the player hires a worker to water the bare ones.</summary>
internal sealed class HireWaterersTutorialStep : StepBase
{
    private const int FewBushes = 25;
    private const double Price = 10;

    [Inject] private IInitCurrency _money = null!;
    [Inject] private IBrigadesController _fieldsInfo = null!;
    [Inject] private BerryGenerationPanelView _panel = null!;
    [Inject] private FieldsView _fields = null!;

    public override TutorialStep StepType => TutorialStep.HireWaterers;

    public override bool CanStart => _fieldsInfo.BushesWithBerriesCount(0) < FewBushes;

    protected override bool IsNeedless => _fieldsInfo.WateringManBrigades.Count > 0;

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        Lock(_panel),
        LookAt(Field, seconds: .25f),
        .. Talk(13),
        Unlock(_panel),
        TapToOpen(Field, _panel),
        Lock(_panel),
        .. Talk(14),
        new SetSoftCurrencyCommand(ExecuteCallback, _money, Price),
        ClickOn(() => _panel.Waterers.Hire.BuyButton.Rect),
        Do(_fieldsInfo.BuyWateringMan),
        Unlock(_panel),
        Close(_panel),
        Lock(_panel),
        .. Talk(32),
        Unlock(_panel),
    ];

    private SceneObject Field() => _fields.Fields[0].Object;
}
