namespace Velmora.Game;

/// <summary>Opens the window of the trade posts.</summary>
public interface IParkTradePostsWindow
{
    /// <param name="focusOn">The post that it scrolls to.</param>
    void EnableTradePostsWindow(string? focusOn = null);
}
