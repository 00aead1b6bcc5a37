/*
 * Names BoosterOfferDataContainer as the game data it consumes and answers the calls of its
 * interfaces without holding any state.
 */
namespace Velmora.Game;

/// <summary>Offers short boosts at the edge of the screen.</summary>
[Pending]
public sealed class SideOffersController : IInit, IPause, IFixedTick, IDatabaseUser, IGameDataConsumer, ISideOffers, ITutorialControlled
{
    public Type ContainerType => typeof(BoosterOfferDataContainer);

    public void Init() { }

    public void Pause(bool pauseStatus, GamePauseReason reason) { }

    public void FixedTick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    /// <summary>
    /// The default tuple reads 0 remaining, a duration of 0 and false, whatever the type.
    /// </summary>
    public (float Remaining, int HardDuration, bool DoubleTimeUsed) GetOfferTimer(SideOfferType type) => default;

    public void HardBuyBooster(SideOfferType type) { }
}
