namespace Velmora.Game;

/// <summary>Shows the trade posts: all in their window, or one where it stands.</summary>
public interface IParkTradePostsWindow
{
    /// <param name="focusOn">The post that it scrolls to.</param>
    void EnableTradePostsWindow(string? focusOn = null);

    /// <param name="onArrival">Not called while the park's scene is away.</param>
    void FocusCameraOnTradePost(string id, Action onArrival);
}
