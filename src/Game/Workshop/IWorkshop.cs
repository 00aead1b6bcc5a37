namespace Velmora.Game;

/// <summary>The workshop, from building site to blueprints.</summary>
public interface IWorkshop
{
    /// <summary>The player taps its building.</summary>
    void ProcessInput();
}
