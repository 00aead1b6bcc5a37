namespace Velmora.Game;

/// <summary>What a controller hands to every machine that it builds.</summary>
/// <param name="Id">The production line, from 0.</param>
/// <param name="Lines">Leads to the other machines of the line.</param>
/// <param name="OpenWindow">Is given the id.</param>
public sealed record MachineSetup(
    int Id, MachineKind Kind, BuildingsData Data, BuildingsUpgradeData Milestones, ManufacturerServices Services, IGetManufacturer Lines,
    Action<int> OpenWindow);
