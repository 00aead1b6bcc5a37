using System.Collections;

namespace Velmora.Game;

/// <summary>Lets the moves of a store run one at a time.</summary>
internal sealed class Turns
{
    public bool IsBusy { get; private set; }

    /// <summary>Waits until no other move runs. The next one may begin when this one ends, however it does.</summary>
    /// <param name="then">Called when the turn is over.</param>
    public IEnumerator Take(IEnumerator move, Action? then = null)
    {
        while (IsBusy) yield return null;
        IsBusy = true;
        try
        {
            yield return move;
        }
        finally
        {
            IsBusy = false;
        }
        then?.Invoke();
    }
}
