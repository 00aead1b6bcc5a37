namespace Velmora.Game;

/// <summary>The testers' buttons that build whatever the tier allows, at a high level.</summary>
internal sealed class FactoryCheats
{
    private const string Style = "<i><b><color=#F8EFBA>";

    [Inject] private IGetManufacturer _machines = null!;
    [Inject] private ICurrencyCheats _money = null!;

    public CheatTab MakeTab() => new("General",
        new ButtonCheatItem($"{Style}Build all available factories", () => Build(MachineOrder.All, level: 666), NiceColors.orange),
        new ButtonCheatItem($"{Style}Build for playtest", () => Build(MachineOrder.All.TakeWhile(IsInPlaytest), level: 333), NiceColors.blue));

    private static bool IsInPlaytest((ManufacturingType Type, int Id) machine) => machine != (ManufacturingType.Slicing, 2);

    private void Build(IEnumerable<(ManufacturingType Type, int Id)> machines, int level)
    {
        _money.AddMoney();
        foreach (var (type, id) in machines)
        {
            var kind = _machines.GetManufactureController(type);
            if (kind.Manufacturer(id) is null && kind.CanBePurchased(id)) kind.PurchaseManufacturer(id, isFromEquipmentWindow: false);
            if (kind.Manufacturer(id) is not null) kind.CheatUpgrade(id, level);
        }
    }
}
