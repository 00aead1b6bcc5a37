using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Says in a bubble what speaks against a click, before it counts. The next one, within a while, goes through, unless the player has clicked on
/// something else meanwhile.
/// </summary>
internal sealed class SecondThoughts(TooltipButton bubble)
{
    /// <summary>In seconds.</summary>
    private const double While = 30;

    private double _heldUntil = double.NegativeInfinity;
    private FirstGlance _question;

    /// <summary>The player has read it, and may go on all the same.</summary>
    public bool AreHeld => Clock.RealTime < _heldUntil && !bubble.IsForgotten;

    /// <summary>The second click of a pair is no answer to what the first has asked.</summary>
    public bool AreBeingRead => !_question.IsOver;

    /// <summary>Goes on with the second click of two, and tells at the first what speaks against it.</summary>
    public void Ask(Func<Phrase> doubt, Action goOn)
    {
        if (AreBeingRead) return;
        if (!AreHeld)
        {
            Raise(doubt());
            return;
        }
        Drop();
        goOn();
    }

    /// <summary>The click would now do something else, which has to be asked about anew.</summary>
    public void Drop() => _heldUntil = double.NegativeInfinity;

    public void Raise(Phrase doubt)
    {
        _heldUntil = Clock.RealTime + While;
        _question.Begin(TooltipButton.LeastTime);
        bubble.SayOnce(Phrase.Plain("{0} {1}", doubt, Phrase.Of("again.UI")));
    }
}
