namespace Velmora.Game;

/// <summary>Finds the controller behind a kind of machine.</summary>
public interface IGetManufacturer
{
    int ProductionLinesCount { get; }

    ISyrupTanksController Recycler { get; }

    IOven Oven { get; }

    IPanelSlicing Slicer { get; }

    IPanelBurning Tempering { get; }

    IPurchaseManufacturer GetManufactureController(ManufacturingType type);

    /// <summary>Null for what no machine of a line makes.</summary>
    IPurchaseManufacturer? GetManufactureController(ProductType type);
}
