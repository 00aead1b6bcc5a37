using System.Runtime.CompilerServices;

namespace Velmora.Game;

/// <summary>A price in each city.</summary>
public abstract class CityPrice
{
    public double Price, EventSpacePrice, EventSkyPrice, EventAsiaPrice, EventWaterPrice;

    /// <exception cref="ArgumentOutOfRangeException">There is no such city.</exception>
    public double In(CityEventType city, [CallerArgumentExpression(nameof(city))] string? argument = null) => city switch
    {
        CityEventType.None => Price,
        CityEventType.Space => EventSpacePrice,
        CityEventType.Sky => EventSkyPrice,
        CityEventType.Asia => EventAsiaPrice,
        CityEventType.Water => EventWaterPrice,
        _ => throw new ArgumentOutOfRangeException(argument, city, null),
    };
}
