using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The pace at which pieces change hands, one after the other. Each changes hands in a single instant, so that a save finds it in exactly
/// one place.
/// </summary>
/// <param name="Before">Seconds before a panel moves; lighter pieces take their share of it.</param>
/// <param name="After">Seconds after it.</param>
/// <param name="AtTheEnd">Seconds after the last piece, whatever it weighs.</param>
internal sealed record Handover(float Before, float After, float AtTheEnd = 0)
{
    public static readonly Handover ToStack = new(.2f, .5f), ToLoader = new(.2f, .3f), ToOrder = new(.5f, 0, .2f);

    /// <param name="move">Moves the piece of that number; false ends the handover early.</param>
    public IEnumerator Move(int count, ProductType type, Func<int, bool> move, Action? onCompleted)
    {
        float weight = FinishedProductStorage.ConvertCountToWeight(1, type);

        // Times are summed from the start, so that long frames do not slow a loader down.
        double due = Clock.Time;
        for (int i = 0; i < count; i++)
        {
            due += weight * Before;
            while (Clock.Time < due) yield return null;
            if (!move(i)) break;
            due += weight * After;
        }
        due += AtTheEnd;
        while (Clock.Time < due) yield return null;
        onCompleted?.Invoke();
    }
}
