/*
 * Names PrestigeDataContainer as the data it takes and gives a starting balance of 0; its methods
 * have empty bodies, so calling them changes nothing.
 */
namespace Velmora.Game;

/// <summary>Leads the player from tier to tier.</summary>
[Pending]
public sealed class PrestigeController :
    IInit, IDatabaseUser, IGameDataConsumer, ISavable, IPrestige, IIncomeMod, ISpeedMod, IMarketingExpert, IResetProgress
{
    public Type ContainerType => typeof(PrestigeDataContainer);

    public double StartingSoftBalance => 0;

    public void Init() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }
}
