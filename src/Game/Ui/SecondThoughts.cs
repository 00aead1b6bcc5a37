using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Before a click gives something up for good, it says in a bubble what. The next click on the same button goes through.</summary>
public sealed class SecondThoughts(TooltipButton bubble)
{
    /// <summary>Seconds in which a click is no answer yet, but the second one of a pair.</summary>
    public const double ReadingTime = .7;

    private double _askedAt;

    public void Ask(Func<Phrase> doubt, Action goOn)
    {
        if (!bubble.IsAnswering)
        {
            _askedAt = Clock.RealTime;
            bubble.SayOnce(Phrase.Plain("{0} {1}", doubt(), Phrase.Of("again.UI")));
        }
        else if (Clock.RealTime - _askedAt >= ReadingTime)
        {
            Drop();
            goOn();
        }
    }

    /// <summary>The click would now do something else.</summary>
    public void Drop() => bubble.SetActive(false);
}
