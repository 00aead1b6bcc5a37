namespace Velmora.Game;

/// <summary>What the game asks of the machine it runs on.</summary>
public interface IDevice
{
    SystemLanguage Language { get; }
}
