namespace Velmora.Game;

/// <summary>Opens a window for whoever asks.</summary>
public interface IEnableWindow
{
    void OpenWindow();
}
