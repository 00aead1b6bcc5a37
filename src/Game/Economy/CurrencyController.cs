/*
 * Takes part in start-up, saving and event resets through the interfaces it lists. The methods
 * have empty bodies, so calling them changes nothing, and no state is held.
 */
namespace Velmora.Game;

/// <summary>Keeps the balances of all currencies.</summary>
[Pending]
public sealed class CurrencyController :
    IInit, ILateInit, IDatabaseUser, ISavable, IResetEventData, IHardCurrency, ISoftCurrency, IManagerPointCurrency, IInitCurrency, IMedalCurrency,
    IParkSoftCurrency, ICurrencyCheats, IMiniGameTicketsCurrency
{
    public void Init() { }

    public void LateInit() { }

    public void AcquireDatabase(IDataBase db) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }
}
