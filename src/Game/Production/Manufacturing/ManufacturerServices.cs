/*
 * Bundles the services that ProductManufacturer asks for boosts, prices and payment, so that a
 * machine takes one constructor argument for them; PurchaseManufacturerController gets its
 * instance in Init.
 */
namespace Velmora.Game;

/// <summary>The controllers that have a say in what a machine earns, costs and takes.</summary>
public sealed class ManufacturerServices
{
    /// <summary>
    /// The attribute targets the backing field, since the property has no setter. Until injection
    /// has filled it, the value is null despite its type.
    /// </summary>
    [field: Inject] public ISoftCurrency SoftCurrency { get; } = null!;
    [field: Inject] public IIncomeMod IncomeMod { get; } = null!;
    [field: Inject] public ISpeedMod SpeedMod { get; } = null!;
    [field: Inject] public IManufacturerManagers Managers { get; } = null!;
    [field: Inject] public IVipManagers VipManagers { get; } = null!;
    [field: Inject] public IParkCityTradePosts TradePosts { get; } = null!;
    [field: Inject] public IPlayerOfficeModifiers Office { get; } = null!;
    [field: Inject] public ITrees Trees { get; } = null!;
    [field: Inject] public IPigBank PigBank { get; } = null!;
    [field: Inject] public ITaskBehaviour Tasks { get; } = null!;
    [field: Inject] public ICityEvents CityEvents { get; } = null!;
}
