namespace Velmora.Game;

/// <summary>A controller that is told when the window is shown and hidden.</summary>
public interface IFocus
{
    void FocusChange(bool status);
}
