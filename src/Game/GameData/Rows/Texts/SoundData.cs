namespace Velmora.Game;

/// <summary>What plays when a sound is called for.</summary>
public sealed class SoundData : IGDDDataTypeString
{
    /// <summary>The clip; empty for none.</summary>
    public string AudioID = "";

    /// <summary>"GlobalSound", "LocalSound", "GlobalAmbient", "LocalAmbient" or "Music".</summary>
    public string AudioType = "";
    public string Trigger = "";

    /// <summary>Seconds.</summary>
    public float Delay;

    public string ID => Trigger;
}
