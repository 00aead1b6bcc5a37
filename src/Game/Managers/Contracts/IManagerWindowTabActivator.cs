namespace Velmora.Game;

/// <summary>Opens the window of managers at one of its tabs.</summary>
public interface IManagerWindowTabActivator
{
    /// <summary>Opens the window at the managers of the factory.</summary>
    void OpenCommonTab();
}
