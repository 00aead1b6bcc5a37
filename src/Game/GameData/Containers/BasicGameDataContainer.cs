/*
 * Gives short ways to the first row of two settings arrays; an empty array makes the matching
 * property throw, so rows must be there first.
 */
namespace Velmora.Game;

/// <summary>The settings that concern the whole game.</summary>
public sealed class BasicGameDataContainer : IPartialGameDataContainer
{
    private readonly BasicGameData[] _bgd = [];
    public readonly EventGameDataCommon[] EventGameData = [];

    public BasicGameData Default => _bgd[0];

    public EventGameDataCommon.CityEventStartOfferData EventStartOfferData => EventGameData[0].CityEventStartOffer;
}
