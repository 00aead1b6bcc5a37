namespace Velmora.Game;

/// <summary>Finds the controller behind a kind of machine.</summary>
public interface IGetManufacturer
{
    IPurchaseManufacturer Oven { get; }
    IPurchaseManufacturer Slicer { get; }
    IPurchaseManufacturer Tempering { get; }
}
