namespace Velmora.Game;

/// <summary>Which kinds of products still reach the warehouse.</summary>
internal static class Assortment
{
    /// <summary>Some lines make it, and each of them passes it to its next machine.</summary>
    public static bool IsWorkedFurther(this IGetManufacturer machines, ProductType type)
    {
        if (type == ProductType.ProductType3) return false;

        var stage = type == ProductType.ProductType1 ? ManufacturingType.Oven : ManufacturingType.Slicing;
        var (makers, takers) = (machines.GetManufactureController(stage), machines.GetManufactureController(stage + 1));
        for (int line = 0; line < machines.ProductionLinesCount; line++)
            if (makers.Manufacturer(line) is not null && takers.Manufacturer(line) is null) return false;
        return makers.Manufacturer(0) is not null;
    }
}
