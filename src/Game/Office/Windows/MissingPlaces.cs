namespace Velmora.Game;

/// <summary>Names what modules do, also for what the player has nothing in his town yet: a machine or a park that is still to come.</summary>
internal sealed class MissingPlaces
{
    private static readonly ManufacturingType[] Line = [ManufacturingType.Oven, ManufacturingType.Slicing, ManufacturingType.Tempering];

    [Inject] private IGetManufacturer _machines = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IParkCityState _park = null!;

    /// <summary>An effect that does nothing yet says what it waits for.</summary>
    public Phrase TitleOf(PlayerOfficeItemEffectType effect) => WaitsFor(effect) ?? effect.Title();

    /// <summary>The player has something in his town on which it works.</summary>
    public bool Counts(PlayerOfficeItemEffectType effect) => WaitsFor(effect) is null;

    private Phrase? WaitsFor(PlayerOfficeItemEffectType effect) => effect switch
    {
        PlayerOfficeItemEffectType.IncomeLine1 when !HasLine(0) => IncomeOfNext(0),
        PlayerOfficeItemEffectType.IncomeLine2 when !HasLine(1) => IncomeOfNext(1),
        PlayerOfficeItemEffectType.IncomeLine3 when !HasLine(2) => IncomeOfNext(2),
        PlayerOfficeItemEffectType.IncomeExpress or PlayerOfficeItemEffectType.MedalWorkshop or PlayerOfficeItemEffectType.ExpWorkshop
            when !_workshop.IsCompleted => Phrase.Of("missing.workshop.office", effect.Title()),
        PlayerOfficeItemEffectType.IncomePark or PlayerOfficeItemEffectType.TimeOfflinePark
            when !_park.IsParkUnlocked => Phrase.Of("missing.park.office", effect.Title()),
        _ => default(Phrase?),
    };

    /// <summary>One machine of the line is enough.</summary>
    private bool HasLine(int line) => Array.Exists(Line, type => _machines.GetManufactureController(type).Manufacturer(line) is not null);

    private static Phrase IncomeOfNext(int line) =>
        Phrase.Of("missing.line.office", OfficeWords.InOnePiece(MachineTexts.NameOf(ManufacturingType.Oven, line)));
}
