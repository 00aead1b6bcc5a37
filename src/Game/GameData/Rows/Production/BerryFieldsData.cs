/*
 * Keys a row by Id and leaves the choice of price to inherited In.
 */
namespace Velmora.Game;

/// <summary>What a berry field costs.</summary>
public sealed class BerryFieldsData : CityPrice, IGDDDataTypeString
{
    public string Id = "";

    string IGDDDataTypeString.ID => Id;

    public double FieldPriceByEvent(CityEventType type) => In(type);
}
