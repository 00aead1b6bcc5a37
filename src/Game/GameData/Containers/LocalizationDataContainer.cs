namespace Velmora.Game;

/// <summary>The texts of the game in all its languages.</summary>
public sealed class LocalizationDataContainer(StringKeyArray<LocalizationData> texts) : IPartialGameDataContainer
{
    public StringKeyArray<LocalizationData> Texts => texts;

    public static LocalizationDataContainer Load() =>
        new(new([.. Sheet.Read("localizationData").Select(static row => new LocalizationData(row["ID"], row))]));
}
