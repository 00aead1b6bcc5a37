using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Every line works a kind of product further now: what is left of it is sold, and the tutor says why.</summary>
/// <param name="index">1 for the last slicer, which ends the panels; 2 for the last temperer, which ends the slices too.</param>
internal sealed class CleanLeftoversStep(int index) : StepBase
{
    private readonly string _machine = index == 1 ? "Slicing3" : "Tempering3";
    private readonly ProductType[] _kinds = index == 1 ? [ProductType.ProductType1] : [ProductType.ProductType1, ProductType.ProductType2];

    [Inject] private IWarehouse _warehouse = null!;
    [Inject] private IGetBuilding _buildings = null!;
    [Inject] private RewardEffectContainer _rewardEffects = null!;

    private bool _canStart;

    public override TutorialStep StepType => index == 1 ? TutorialStep.CleanGP1 : TutorialStep.CleanGP2;

    public override bool CanStart => _canStart;

    public override void OnInjection()
    {
        base.OnInjection();
        _buildings.SetOnBuildingAdded(_ => Check());
        Check();
    }

    protected override void OnStepStarted()
    {
        _warehouse.RemoveProductType(_kinds);
        Tutorial.SetStepCompletedFlag(StepType, track: true);
    }

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        LookAt(Machine, seconds: .5f, Far),
        WaitUntil(() => !_rewardEffects.Showing),
        Say(index == 1 ? 50 : 52, firstAppearance: true),
        Say(index == 1 ? 51 : 53, firstAppearance: true),
        HideTutor(),
    ];

    private SceneObject Machine() =>
        index == 1 ? Tutorial.Location.GetSlicingManufacturerView(2).Object : Tutorial.Location.GetTemperingManufacturerView(2).Object;

    private void Check() => _canStart = _canStart || (_buildings.GetBuilding(_machine).IsBuilt && Array.Exists(_kinds, IsLeft));

    private bool IsLeft(ProductType kind) => _warehouse.GetStoredProductTypeCount(kind) > 0 || _warehouse.LoadersHaveProductTypeLoaded(kind);
}
