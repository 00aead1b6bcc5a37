namespace Velmora.Game;

/// <summary>What the player sees of a campaign. Times are seconds.</summary>
/// <param name="Remaining">0 while it does not run.</param>
/// <param name="Addition">What one advert adds.</param>
/// <param name="HasLootbox">The player has come far enough for the box that every third advert brings.</param>
/// <param name="PressedCount">Adverts towards that box.</param>
/// <param name="LootboxRest">Until adverts count towards a box again; 0 while they do.</param>
public readonly record struct AdCampaignState(
    GameLocation Location, long Remaining, long Max, long Addition, double IncomeMod,
    bool HasLootbox, int PressedCount, long LootboxRest)
{
    /// <summary>Its boxes are others than those of the factory.</summary>
    public CityEventType City { get; init; }

    public bool IsRunning => Remaining > 0;

    public float Share => Max > 0 ? Math.Min(1, (float)Remaining / Max) : 0;

    /// <summary>Such as "+30m".</summary>
    public Phrase AdditionText => Phrase.Plain("+{0}", Phrase.Time(Addition, TimeFormatter.TimeType.Hours));

    public string IncomeModText => $"×{Math.Round(IncomeMod, 1)}";
}
