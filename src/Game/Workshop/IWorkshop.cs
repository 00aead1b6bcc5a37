namespace Velmora.Game;

/// <summary>The workshop, from building site to blueprints.</summary>
public interface IWorkshop
{
    /// <summary>It stands, and works with materials.</summary>
    bool IsCompleted { get; }

    /// <summary>The player taps its building.</summary>
    void ProcessInput();

    /// <summary>What a blueprint looks like, and the key of its name.</summary>
    (string Icon, string LocKey) GetBlueprintInfo(string id);
}
