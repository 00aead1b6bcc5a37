/*
 * Runs the building site through two stages, each of which gathers products, waits for the
 * builders and is then finished by the player. The saved step and the builders' end time in
 * ConstructionProgress, with the collected weight and the prestige tier, are the whole state;
 * Stage, Level and Status are worked out from them on each read. CollectMaterials fills the stage,
 * StartBuild sets the end time, and ProcessBuildFinished moves the step on. After the second stage
 * onBuilt takes over.
 */
namespace Velmora.Game;

/// <summary>The building site. Each of its two stages collects products, is built on a timer, and is finished by the player.</summary>
internal sealed class WorkshopInConstruction(IDataBase db, WorkshopGameDataContainer data, ConstructionProgress progress, Action onBuilt)
    : WorkshopBehaviour(db), IInjectable
{
    /// <summary>In this tier the warehouse delivers even to a site that is still closed.</summary>
    private const int TierOfEarlyDeliveries = 3;

    [Inject] private IPrestige _prestige = null!;
    [Inject] private ITaskBehaviour _taskBehaviour = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private IVipClub _vipClub = null!;

    private readonly BasicGameData.SkipTimeBuildWorkshop _skip = data.DefaultBasic.SkipTimeBuildWorkshopData;
    /// <summary>
    /// The type delivered last. The stock is kept as weight, and this type decides into which
    /// pieces it is converted for display.
    /// </summary>
    private readonly DbValue<ProductType> _materialType = new(db, "workshop.materialType", ProductType.ProductType1, SaveType.CityIndependent);
    private readonly DbValue<int> _buildMaterial1 = new(db, "workshop.ConstructionBuildMaterial1", 0, SaveType.CityIndependent);
    private readonly DbValue<int> _buildMaterial2 = new(db, "workshop.ConstructionBuildMaterial2", 0, SaveType.CityIndependent);
    /// <summary>
    /// One counter for each stage; Level, 0 or 1, is the index.
    /// </summary>
    private readonly DbValue<int>[] _adCounters =
        [new(db, "workshop.adCounter1", 0, SaveType.CityIndependent), new(db, "workshop.adCounter2", 0, SaveType.CityIndependent)];

    /// <summary>
    /// Empty until OnInjection, because the adverts need the injected club.
    /// </summary>
    private SkipAdvert[] _adverts = [];

    public event Action? StageBuilt;

    public override WorkshopStage Stage
    {
        get
        {
            // The order of the checks matters. Building is tested before the stock, since
            // StartBuild empties the stock and the stage would otherwise seem to be collecting
            // again.
            if (!IsOpen) return WorkshopStage.Stage1Locked;
            if (IsBuilding) return Level == 0 ? WorkshopStage.Stage1Building : WorkshopStage.Stage2Building;
            // A full stage whose tier is too low for building counts as locked, so the player is
            // told about the tier and not about products.
            if (Level == 0) return CollectedEqualsRequired && !IsReadyToBuild ? WorkshopStage.Stage1Locked : WorkshopStage.Stage1WaitingMaterial;
            bool waitsForTier = !MayCollect || (CollectedEqualsRequired && !IsReadyToBuild);
            return waitsForTier ? WorkshopStage.Stage2Locked : WorkshopStage.Stage2WaitingMaterial;
        }
    }

    /// <summary>
    /// Steps 0 and 1 give 0, and steps 2 and 3 give 1. It also picks the stage's data and its
    /// advert.
    /// </summary>
    public override int Level => progress.Step.Value < ConstructionProgress.SecondStage ? 0 : 1;

    /// <summary>An older save may hold more than the stage asks for today.</summary>
    public override MaterialAmounts Stock => new(Math.Min((int)(CollectedProducts.Value * UnitsInPanel), Capacity.Products), 0, 0);

    /// <summary>Its building material is what older saves kept at the site; the finished house gets it.</summary>
    public override MaterialAmounts Capacity =>
        new(ConstructionStageData.ProductRequired * UnitsInPanel, _buildMaterial1.Value, _buildMaterial2.Value);

    /// <summary>
    /// A site that collects takes deliveries until it is full. A locked first stage takes them in
    /// one tier only, and a locked second stage or a running build takes none.
    /// </summary>
    public override bool CanCreateWarehouseToWorkshopOrder => Stage switch
    {
        WorkshopStage.Stage1WaitingMaterial or WorkshopStage.Stage2WaitingMaterial => !CollectedEqualsRequired,
        WorkshopStage.Stage1Locked => _prestige.CurrentTier == TierOfEarlyDeliveries,
        _ => false,
    };

    public override (string? Key, long Seconds) TimeUntilComplete => IsBuilding ? ($"EndBuildWorkshop{Level + 1}", SecondsLeft) : (null, -1);

    public bool IsOpen => progress.Step.Value > ConstructionProgress.Closed;

    /// <summary>The tier allows the current stage to take products.</summary>
    public bool MayCollect => _prestige.CurrentTier >= ConstructionStageData.CollectMaterialsPrestigeRequirement;

    public bool CollectedEqualsRequired => Stock.Products >= Capacity.Products;

    public bool IsReadyToBuild => CollectedEqualsRequired && _prestige.CurrentTier >= ConstructionStageData.BuildPrestigeRequirement;

    public bool IsBuilding => progress.BuildEnd.Value is not null;

    /// <summary>Also true before the builders begin.</summary>
    public bool TimeIsUp => SecondsLeft < 1;

    /// <summary>
    /// With a build time of 3600 seconds and 900 left, Progress is 1 - 900/3600 = 0.75. The divisor
    /// is at least 1, so a build time of 0 does no harm. With no builders SecondsLeft is 0 and
    /// Progress is 1, which is why CanFinish also asks for IsBuilding.
    /// </summary>
    public ConstructionStatus Status => new(
        Stage, _prestige.CurrentTier, _materialType.Value, InPieces(Stock.Products), InPieces(Capacity.Products), SecondsLeft,
        Progress: Math.Clamp(1 - SecondsLeft / (float)Math.Max(1, ConstructionStageData.BuildTime), 0, 1),
        _skip.StageBuildingTimeSkippedSeconds);

    private WorkshopBasicGameData.WorkshopConstructionStage ConstructionStageData =>
        Level == 0 ? data.Default.Stage1Construction : data.Default.Stage2Construction;

    private long SecondsLeft => progress.BuildEnd.Value is { } end ? Math.Max(0, GameTime.Now.SecondsUntil(end)) : 0;

    public void OnInjection()
    {
        var pauses = new SkipAdvert.Pauses(_skip.TicketAdSkipCooldownSeconds, _skip.TicketAdSkipCooldownSeconds, _skip.ExtraCd, _skip.MaxCounter);
        _adverts = [.. _adCounters.Select(counter => new SkipAdvert(AdvertsLockedUntil, counter, pauses, _vipClub))];
    }

    /// <summary>The second oven stands: the site opens.</summary>
    public void NotifyManufacturerBuilt()
    {
        // MoveTo also clears the builders' end time, so a site that is already open must not be
        // moved again.
        if (!IsOpen) progress.MoveTo(ConstructionProgress.FirstStage);
        OnChanged();
    }

    /// <summary>What goes beyond the stage's need is lost. A closed site that has got all opens by that.</summary>
    public override void CollectMaterials(ProductType type, int count)
    {
        if (type is not (ProductType.ProductType1 or ProductType.ProductType2 or ProductType.ProductType3)) return;
        if (type != _materialType.Value) _materialType.Save(type);
        // Pieces become weight before they are added, so different products can fill the same
        // stage.
        float weight = CollectedProducts.Value + FinishedProductStorage.ConvertCountToWeight(count, type);
        // With 100 needed and 95 there, a delivery that weighs 10 leaves 100.
        CollectedProducts.Save(Math.Clamp(weight, 0, ConstructionStageData.ProductRequired));
        if (CollectedEqualsRequired && !IsOpen) progress.MoveTo(ConstructionProgress.FirstStage);
        OnChanged();
    }

    public void StartBuild()
    {
        // A second call while the builders work would set their time anew.
        if (!IsReadyToBuild || IsBuilding) return;
        progress.BuildEnd.Save(GameTime.Now.AddSeconds(ConstructionStageData.BuildTime));
        // The products are used up, so the second stage starts collecting from zero. The end time
        // is already saved, so Stage reads as building from here on.
        CollectedProducts.Reset();
        OnChanged();
    }

    /// <summary>Nothing happens before the builders' time is up.</summary>
    public void ProcessBuildFinished()
    {
        if (!IsBuilding || !TimeIsUp) return;
        // MoveTo clears the end time as well, so IsBuilding turns false and a repeated tap stops
        // at the check above.
        progress.MoveTo(progress.Step.Value + 1);
        StageBuilt?.Invoke();
        // After the last stage the method ends with onBuilt, without the reports and the change
        // notice that follow the first.
        if (progress.Step.Value == ConstructionProgress.Built)
        {
            AdvertsLockedUntil.Reset();
            onBuilt();
            return;
        }
        // The step has already moved, so Level is 1 here: the number of stages built.
        _analytics.OnWorkshopStageBuilt(Level, true);
        _taskBehaviour.ProcessActiveTaskChange(TaskType.Build, Progression.Building, WorkshopController.BuildingID, Level);
        OnChanged();
    }

    public override void OnTimeSkipPurchase(int seconds)
    {
        if (progress.BuildEnd.Value is not { } end) return;
        // The end may fall into the past: with 100 seconds left, a skip of 300 leaves SecondsLeft
        // at 0. The player still has to finish the stage.
        progress.BuildEnd.Save(end.SubtractSeconds(seconds));
        OnChanged();
    }

    public void OnRewardedSkip()
    {
        _adverts[Level].OnWatched();
        OnTimeSkipPurchase(_skip.StageBuildingTimeSkippedSeconds);
    }

    public override void Pause(bool isAway)
    {
        foreach (var advert in _adverts) advert.Pause(isAway);
    }

    public override void Reset() => AdvertsLockedUntil.Reset();

    /// <summary>The builders need only so many seconds more.</summary>
    public void SkipBuildTimer(int secondsLeft) => OnTimeSkipPurchase((int)SecondsLeft - secondsLeft);

    public void CollectRequired() => CollectMaterials(ProductType.ProductType1, ConstructionStageData.ProductRequired);

    public override void CheatReset()
    {
        base.CheatReset();
        _buildMaterial1.Reset();
        _buildMaterial2.Reset();
        _materialType.Reset();
    }

    /// <summary>
    /// Rounds down, so a part of a piece is not shown as collected.
    /// </summary>
    private int InPieces(int units) => FinishedProductStorage.ConvertUnifiedToCountFloor(units, _materialType.Value);
}
