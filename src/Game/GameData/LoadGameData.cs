namespace Velmora.Game;

/// <summary>The small data object that the loader reads before it knows which data to play with.</summary>
public sealed class LoadGameData : GameDataBase
{
    public SupportedAppVersionData? SupportedAppVersionData;
    public HintsData[] _hintsData = [];
}
