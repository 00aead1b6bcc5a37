using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The tutor greets the player, who hires the first pickers.</summary>
internal sealed class HirePickersTutorialStep : StepBase
{
    private const int Pickers = 3;
    private const double PriceOfAll = 150;

    [Inject] private IInitCurrency _money = null!;
    [Inject] private IBrigadesController _brigades = null!;
    [Inject] private BerryGenerationPanelView _panel = null!;
    [Inject] private FieldsView _fields = null!;

    public override TutorialStep StepType => TutorialStep.HirePickers;

    public override bool CanStart => true;

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        LookAt(Field, seconds: 0),
        .. Talk(1, 2, 3, 4, 5),
        TapToOpen(Field, _panel),
        new SetSoftCurrencyCommand(ExecuteCallback, _money, PriceOfAll),
        Lock(_panel),
        ClickOn(() => _panel.Pickers.Hire.BuyButton.Rect, _brigades.BuyPickers, until: () => _brigades.PickersBrigades.Count >= Pickers),
        Unlock(_panel),
        Close(_panel),
        .. Talk(6),
    ];

    private SceneObject Field() => _fields.Fields[0].Object;
}
