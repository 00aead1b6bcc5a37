/*
 * Lets a caller open a window without knowing its class or passing an argument.
 */
namespace Velmora.Game;

public interface IEnableWindow
{
    void OpenWindow();
}
