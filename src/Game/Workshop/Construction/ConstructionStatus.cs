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
    public Phrase Requirement => Stage == WorkshopStage.Stage2Locked ? RequirementOfSecond : RequirementOfFirst(Tier, FirstTier);

    /// <summary>Goods are taken before anybody may build with them. The player learns that before he brings any.</summary>
    public bool AwaitsTier => Stage == WorkshopStage.Stage2WaitingMaterial && Tier < SecondTier;

    public Phrase RequirementOfSecond => Phrase.Of("finish.stage.workshop", Phrase.Of($"prestige.name.{SecondTier}.prestige"));

    /// <summary>The tier that a locked stage waits for; null when only the second oven is missing.</summary>
    public int? MissingTier => Stage == WorkshopStage.Stage2Locked ? SecondTier : Tier < FirstTier ? FirstTier : null;

    /// <summary>All that the first stage still waits for.</summary>
    /// <param name="from">The tier in which it can be built.</param>
    public static Phrase RequirementOfFirst(int tier, int from) => Phrase.Of("finish.stage.workshop", tier < from
        ? Phrase.Plain("{0} + {1}", Phrase.Of($"prestige.name.{from}.prestige"), Phrase.Of("furnace2.builds"))
        : Phrase.Of("furnace2.builds"));

    /// <summary>What the stage takes in panels, and how many pieces that is of the product that came last.</summary>
    public Phrase Need => Product == ProductType.ProductType1
        ? Phrase.Plain(Money.Of(OrderLooks.IconOf(Product), $"{Required}"))
        : OrderLooks.Either(FinishedProductStorage.ConvertCountToWeight(Required, Product), Product, Required);

    /// <summary>The product's picture, and how much of it is there.</summary>
    public string Amounts => Money.Of(OrderLooks.IconOf(Product), $"{Collected}/{Required}");
}
