using System.Collections.Frozen;
using static Velmora.Game.TutorialStep;

namespace Velmora.Game;

/// <summary>Every city of an event teaches the same three lessons, once and in its own words.</summary>
/// <param name="FirstLine">The welcome is this line and the next two; the one after them is about orders.</param>
internal sealed record CityLessons(TutorialStep Start, TutorialStep Orders, TutorialStep DiceMove, int FirstLine, int DiceLine)
{
    private static readonly FrozenDictionary<CityEventType, CityLessons> ByCity = new Dictionary<CityEventType, CityLessons>
    {
        [CityEventType.Space] = new(SpaceEventStart, SpaceEventOrders, SpaceEventDiceGameMoveClaim, FirstLine: 54, DiceLine: 69),
        [CityEventType.Sky] = new(SkyEventStart, SkyEventOrders, SkyEventDiceGameMoveClaim, FirstLine: 58, DiceLine: 70),
        [CityEventType.Asia] = new(AsiaEventStart, AsiaEventOrders, AsiaEventDiceGameMoveClaim, FirstLine: 64, DiceLine: 71),
        [CityEventType.Water] = new(WaterEventStart, WaterEventOrders, WaterEventDiceGameMoveClaim, FirstLine: 75, DiceLine: 79),
    }.ToFrozenDictionary();

    public int OrdersLine => FirstLine + 3;

    public static CityLessons Of(CityEventType city) => ByCity[city];
}
