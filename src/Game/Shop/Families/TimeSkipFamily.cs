using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Time skips.</summary>
public sealed class TimeSkipFamily : OfferFamily
{
    public Listeners<int> Skipped { get; } = new();
}
