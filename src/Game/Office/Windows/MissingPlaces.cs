namespace Velmora.Game;

/// <summary>Knows for what the player has nothing in his town yet: modules may promise more for a machine that is still to be built.</summary>
internal sealed class MissingPlaces
{
    private static readonly ManufacturingType[] Line = [ManufacturingType.Oven, ManufacturingType.Slicing, ManufacturingType.Tempering];

    [Inject] private IGetManufacturer _machines = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IParkCityState _park = null!;

    /// <summary>The name of the place without which an effect does nothing; empty when it is there.</summary>
    public Phrase For(PlayerOfficeItemEffectType effect) => effect switch
    {
        PlayerOfficeItemEffectType.IncomeLine1 => InLine(0),
        PlayerOfficeItemEffectType.IncomeLine2 => InLine(1),
        PlayerOfficeItemEffectType.IncomeLine3 => InLine(2),
        PlayerOfficeItemEffectType.IncomeExpress or PlayerOfficeItemEffectType.MedalWorkshop or PlayerOfficeItemEffectType.ExpWorkshop
            when !_workshop.IsCompleted => "head.workshop",
        PlayerOfficeItemEffectType.IncomePark or PlayerOfficeItemEffectType.TimeOfflinePark when !_park.IsParkUnlocked => "park.hud",
        _ => default,
    };

    /// <summary>One machine of the line is enough.</summary>
    private Phrase InLine(int line) => Array.Exists(Line, type => _machines.GetManufactureController(type).Manufacturer(line) is not null)
        ? default : OfficeWords.InOnePiece(MachineTexts.NameOf(ManufacturingType.Oven, line));
}
