namespace Velmora.Game;

/// <summary>A hint of the loading screen.</summary>
public sealed class HintsData : IGDDDataTypeString
{
    /// <summary>The group that it is shown with.</summary>
    public string HintsID = "";

    /// <summary>The key of its text.</summary>
    public string IdLocHints = "";

    public string ID => IdLocHints;
}
