namespace Velmora.Game;

/// <summary>The data object with the texts.</summary>
public sealed class LocalizationGameData : GameDataBase
{
    public LocalizationData[] _localizationData = [];
}
