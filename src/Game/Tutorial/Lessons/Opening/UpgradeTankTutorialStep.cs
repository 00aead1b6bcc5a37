using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The first capsule is ready, and the player upgrades the tank that made it.</summary>
internal sealed class UpgradeTankTutorialStep : StepBase
{
    private const int Level = 10;
    private const double PriceOfAll = 35;

    [Inject] private IInitCurrency _soft = null!;
    [Inject] private ISyrupTankStorages _syrupStorage = null!;
    [Inject] private ISyrupTanksController _syrupTanks = null!;
    [Inject] private ManufacturePanelView _sheet = null!;

    public override TutorialStep StepType => TutorialStep.UpgradeTank;

    public override bool CanStart => _syrupStorage.ItemsInStorage(0) > 0;

    protected override bool IsNeedless => _syrupTanks.GetSyrupTank(0)!.Level >= Level;

    protected override void OnStepStarted() => _soft.InitForTutorial(PriceOfAll);

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        Lock(_sheet),
        LookAt(Tank, seconds: .75f, Near),
        Say(9, firstAppearance: true),
        LookAt(Tank, seconds: .5f, Usual),
        Say(34),
        Say(10),
        HideTutor(),
        Unlock(_sheet),
        TapToOpen(Tank, _sheet),
        Lock(_sheet),
        ClickOn(() => _sheet.UpgradeButton.Rect, () => _syrupTanks.UpgradeManufacturer(0), until: () => IsNeedless),
        Unlock(_sheet),
    ];

    private SceneObject Tank() => Tutorial.Location.GetRecyclingTankView(0).Object;
}
