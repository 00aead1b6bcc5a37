namespace Velmora.Game;

/// <summary>What the managers do for the workshop's orders.</summary>
/// <param name="IncomeMod">Multiplies money, crystals and medals.</param>
/// <param name="TimeMod">Divides the time of every stage.</param>
/// <param name="ProductMod">Per cent of the materials that are saved.</param>
public readonly record struct OrderManagerMods(double IncomeMod, double TimeMod, double ProductMod)
{
    public static readonly OrderManagerMods None = new(1, 1, 0);

    public static OrderManagerMods Of(IWorkshopManagers managers) => new(
        Math.Max(1, managers.GetManagerByType(WorkshopManagerType.Income).Modifier),
        Math.Max(1, managers.GetManagerByType(WorkshopManagerType.Time).Modifier),
        managers.GetManagerByType(WorkshopManagerType.Product).Modifier);
}

/// <summary>What an order depends on, asked for whenever it counts.</summary>
public interface IOrderConditions
{
    OrderManagerMods ManagerMods { get; }

    MaterialAmounts Stock { get; }
}
