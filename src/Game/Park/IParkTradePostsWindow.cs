namespace Velmora.Game;

/// <summary>Opens the window of trade posts.</summary>
public interface IParkTradePostsWindow
{
    void EnableTradePostsWindow();
}
