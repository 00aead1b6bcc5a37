namespace Velmora.Game;

/// <summary>The plain facts in which ovens, slicers and temperers differ.</summary>
/// <param name="ProductTask">What tasks call its product.</param>
/// <param name="FirstAnalyticsNumber">That of the machine in the first line.</param>
public sealed record MachineKind(
    ManufacturingType Type, ProductType Product, string ProductTask, string SnapshotsKey, VipManagerType MedalManager, int FirstAnalyticsNumber)
{
    /// <summary>In an event city each later machine of a line multiplies the income of those before it by this.</summary>
    public const double LaterMachineMod = 2;

    public static readonly MachineKind
        Oven = new(ManufacturingType.Oven, ProductType.ProductType1, "Product1", "ovens.snapshots", VipManagerType.FurnaceMedal, 2),
        Slicer = new(ManufacturingType.Slicing, ProductType.ProductType2, "Product2", "slicing.snapshots", VipManagerType.SlicingMedal, 6),
        Temperer = new(ManufacturingType.Tempering, ProductType.ProductType3, "Product3", "tempering.snapshots", VipManagerType.TemperingMedal, 9);
}
