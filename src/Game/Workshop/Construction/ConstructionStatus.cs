namespace Velmora.Game;

/// <summary>The building site as the player sees it.</summary>
/// <param name="Collected">In pieces of the product, as is what is required.</param>
/// <param name="Progress">Of the builders, from 0 to 1.</param>
/// <param name="SkippedSeconds">What an advert takes off their time.</param>
public readonly record struct ConstructionStatus(
    WorkshopStage Stage, int Tier, ProductType Product = default, int Collected = 0, int Required = 1, long SecondsLeft = 0, float Progress = 0,
    int SkippedSeconds = 0)
{
    /// <summary>The tiers in which the two stages can be built; the first also waits for the second oven.</summary>
    private const int FirstTier = 2, SecondTier = 3;

    public bool IsLocked => Stage is WorkshopStage.Stage1Locked or WorkshopStage.Stage2Locked;

    public bool IsCollecting => Stage is WorkshopStage.Stage1WaitingMaterial or WorkshopStage.Stage2WaitingMaterial;

    public bool IsBuilding => Stage is WorkshopStage.Stage1Building or WorkshopStage.Stage2Building;

    public bool CanStart => IsCollecting && Collected >= Required;

    public bool CanFinish => IsBuilding && Progress >= 1;

    /// <summary>What a locked stage waits for.</summary>
    public Phrase Requirement => Phrase.Of("finish.stage.workshop", Phrase.Of(
        Stage == WorkshopStage.Stage2Locked ? $"prestige.name.{SecondTier}.prestige"
        : Tier < FirstTier ? $"prestige.name.{FirstTier}.prestige"
        : "furnace2.builds"));

    /// <summary>The product's picture, and how much of it the stage takes.</summary>
    public string Need => Money.Of(OrderLooks.IconOf(Product), $"{Required}");

    /// <summary>The product's picture, and how much of it is there.</summary>
    public string Amounts => Money.Of(OrderLooks.IconOf(Product), $"{Collected}/{Required}");
}
