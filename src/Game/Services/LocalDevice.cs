namespace Velmora.Game;

/// <summary>A machine without peculiarities.</summary>
public sealed class LocalDevice : IDevice
{
    public SystemLanguage Language { get; set; } = SystemLanguage.English;
}
