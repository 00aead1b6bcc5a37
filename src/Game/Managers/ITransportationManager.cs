namespace Velmora.Game;

/// <summary>Runs a fleet, which never sleeps while it is automated.</summary>
public interface ITransportationManager : IAutomatingManager
{
    /// <summary>What each vehicle carries more.</summary>
    int CapacityModifier { get; }

    /// <summary>What the speed is multiplied by; 1 until hired.</summary>
    float SpeedModifier { get; }
}
