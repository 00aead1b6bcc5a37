namespace Velmora.Game;

/// <summary>Runs a fleet.</summary>
public interface ITransportationManager : IManager
{
    /// <summary>What each vehicle carries more.</summary>
    int CapacityModifier { get; }

    /// <summary>What the speed is multiplied by; 1 until hired.</summary>
    float SpeedModifier { get; }

    /// <summary>The fleet never sleeps.</summary>
    bool IsAutomated { get; }

    void AddOnAutomationStateChangeCallback(Action<bool> callback);
}
