namespace Velmora.Game;

/// <summary>A controller that could forget everything. Nobody asks for it: a full reset wipes the save instead.</summary>
public interface IFullReset
{
    void FullReset();
}
