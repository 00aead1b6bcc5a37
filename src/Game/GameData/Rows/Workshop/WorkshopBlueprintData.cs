namespace Velmora.Game;

/// <summary>A blueprint, whose orders are built in stages.</summary>
public sealed class WorkshopBlueprintData : IGDDDataTypeString
{
    /// <summary>Minutes that every stage of a fast copy takes.</summary>
    private const float FastDuration = 0.25f;

    public string Name = "";
    public float MinSoftMod, MaxSoftMod;
    public int PrestigeMedalsReward;
    public string LootboxReward = "";
    public int LootboxDropChance, HardRewardMin, HardRewardMax, PercentHard, StarsCount, DollarsCount;
    public float ExpressOrderCompleteTimeMod;
    public WorkshopBlueprintStage[] Stages = [];

    public string ID => Name;

    /// <summary>Minutes of all stages together.</summary>
    public float BaseDuration => Stages.Sum(static stage => stage.Duration);

    /// <summary>A copy whose stages are built in a moment.</summary>
    public WorkshopBlueprintData FastCopy()
    {
        var copy = (WorkshopBlueprintData)MemberwiseClone();
        copy.Stages = Array.ConvertAll(Stages, static stage => new WorkshopBlueprintStage
        {
            Requirements = new(stage.Requirements),
            Duration = stage.Duration > 0 ? FastDuration : 0,
            SkipHardPrice = stage.SkipHardPrice,
            StageIndex = stage.StageIndex,
        });
        return copy;
    }

    /// <summary>What the given stage and all after it still take; without a stage, the whole order.</summary>
    /// <param name="managerModifier">Percent that a manager saves.</param>
    /// <param name="currentStage">One of the stages themselves.</param>
    public Dictionary<ProductType, int> CalculateRequirements(double managerModifier, WorkshopBlueprintStage? currentStage) =>
        Reduced(Stages.SkipWhile(stage => currentStage is not null && stage != currentStage), managerModifier);

    /// <summary>The products that this stage needs, without those of earlier stages.</summary>
    public Dictionary<ProductType, int> CalculateRequirementsPerStage(WorkshopBlueprintStage stage, double managerModifier) =>
        Reduced(Stages.Where(own => own == stage), managerModifier);

    /// <summary>Rounds up, after sums in single precision.</summary>
    private static Dictionary<ProductType, int> Reduced(IEnumerable<WorkshopBlueprintStage> stages, double managerModifier)
    {
        float percent = (float)(managerModifier <= 0 ? 100 : 100 - managerModifier);
        return stages.SelectMany(static stage => stage.Requirements)
            .GroupBy(static need => need.Key, static need => need.Value)
            .ToDictionary(static need => need.Key, need => (int)MathF.Ceiling(need.Sum() * percent * 0.01f));
    }
}

/// <summary>One stage of a blueprint's orders.</summary>
public sealed class WorkshopBlueprintStage
{
    public Dictionary<ProductType, int> Requirements = [];

    /// <summary>Minutes.</summary>
    public float Duration;
    public int SkipHardPrice, StageIndex;
}
