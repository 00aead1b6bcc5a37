namespace Velmora.Game;

/// <summary>Tells when a manager grows.</summary>
public interface IManagerController
{
    event Action? OnUpgrade;
}
