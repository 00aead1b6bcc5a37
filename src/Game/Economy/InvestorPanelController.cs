/*
 * Names the type of game data for the investor's offer. Taking the data or the database and
 * showing the offer have no effect.
 */
namespace Velmora.Game;

/// <summary>Shows the investor's offer.</summary>
[Pending]
public sealed class InvestorPanelController : ControllerBase, IDatabaseUser, IGameDataConsumer, IInvestorPanelButton, IInvestorPanelShow
{
    public Type ContainerType => typeof(InvestorDataContainer);

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void ShowOffer() { }
}
