namespace Velmora.Game;

/// <summary>Something that keeps its state in saved values.</summary>
public interface ISavable
{
    void Save();

    /// <summary>Forgets the state, and saves that.</summary>
    void Reset();
}
