namespace Velmora.Game;

/// <summary>The workshop, from building site to blueprints.</summary>
public interface IWorkshop
{
    WorkshopStage State { get; }

    /// <summary>It stands, and works with materials.</summary>
    bool IsCompleted => State == WorkshopStage.Completed;

    /// <summary>The player taps its building.</summary>
    void ProcessInput();

    /// <summary>What a blueprint looks like, and the key of its name.</summary>
    (string Icon, string LocKey) GetBlueprintInfo(string id);
}
