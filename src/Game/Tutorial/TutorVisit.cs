using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Finds the moment for a lesson that nobody has asked for. First the tutor only looks in, and clicks still do what they were aimed at: then he
/// steps back, and comes again at another time.
/// </summary>
internal sealed class TutorVisit(TutorialCharacterView tutor)
{
    /// <summary>Seconds in which he is noticed before he speaks.</summary>
    private const double TimeToBeSeen = 1.2;

    private static readonly Manner Usual = new(Rest: 20, Patience: 60, LongestWait: 90), Urgent = new(Rest: 8, Patience: 20, LongestWait: 40);

    private double _waited;
    private double? _lookedInAt;

    /// <param name="isUrgent">The player can hardly do anything before he knows this.</param>
    /// <param name="passed">Seconds since the last call.</param>
    public bool MayBegin(bool isUrgent, double passed)
    {
        _waited += passed;
        var manner = isUrgent ? Urgent : Usual;
        bool isOverdue = _waited > manner.LongestWait;
        if (_lookedInAt is not { } since)
        {
            if (isOverdue || IsWelcome(manner)) LookIn();
            return false;
        }
        if (!isOverdue && QuietMoment.IsTouchedSince(since))
        {
            StepBack();
            return false;
        }
        if (Clock.RealTime - since < TimeToBeSeen || !(QuietMoment.IsMouseAtRest || (isOverdue && QuietMoment.IsBetweenClicks))) return false;
        QuietMoment.ForgetWish();
        return true;
    }

    /// <summary>Something else has the player's attention.</summary>
    public void StepBack()
    {
        if (_lookedInAt is null) return;
        _lookedInAt = null;
        tutor.Hide();
    }

    /// <summary>No lesson waits any more.</summary>
    public void Forget()
    {
        StepBack();
        _waited = 0;
    }

    /// <summary>The lesson has begun, and he stays for it.</summary>
    public void Begin() => (_waited, _lookedInAt) = (0, null);

    /// <summary>Whoever has just ended something has yet to choose what to click next.</summary>
    private bool IsWelcome(Manner manner) =>
        NaturalBreak.IsNow || QuietMoment.HasRestedFor(manner.Rest) || (QuietMoment.IsHandAtRest && _waited > manner.Patience);

    private void LookIn()
    {
        _lookedInAt = Clock.RealTime;
        tutor.LookIn();
    }

    /// <summary>How long a lesson leaves the player alone, in seconds.</summary>
    /// <param name="Rest">Without a touch or a move of the mouse: more than he needs to read something before he clicks.</param>
    /// <param name="Patience">After which a short rest is enough.</param>
    /// <param name="LongestWait">After which it comes however busy he is.</param>
    private sealed record Manner(double Rest, double Patience, double LongestWait);
}
