using System.Numerics;

namespace Velmora.Game;

/// <summary>
/// Waits for a click on one thing. While the words right before it ask for that click, the thing is shown already, and a click on it counts.
/// </summary>
public interface IClickCommand : ICommand
{
    /// <summary>Shows the thing of which the tutor speaks.</summary>
    void Announce();

    /// <summary>A click at this point of the screen is meant for the thing that has been announced.</summary>
    bool IsMeant(Vector2 point);

    /// <summary>The click that ended the words was this one.</summary>
    void Click();
}
