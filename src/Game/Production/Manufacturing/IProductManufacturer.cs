namespace Velmora.Game;

/// <summary>A machine that pays for what it makes: a tank, an oven, a slicing or a tempering machine.</summary>
public interface IProductManufacturer : IBuilding
{
    /// <summary>What one product pays.</summary>
    double Income { get; }

    double IncomePerMinute { get; }

    /// <summary>The same as if nothing made machines faster; so are the others of this name.</summary>
    double IncomeWithoutSpeedMod { get; }

    double IncomePerMinuteWithoutSpeedMod { get; }

    /// <summary>Seconds.</summary>
    float ManufactureTimeWithoutSpeedMod { get; }

    /// <summary>Seconds that one product takes.</summary>
    float ManufactureTime(int optimizationLevel);
}
