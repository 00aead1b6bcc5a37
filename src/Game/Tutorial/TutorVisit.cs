using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Finds the moment for a lesson that nobody has asked for. The tutor comes together with the end of what the player was busy with, before he has
/// found his next goal, or else when he has long done nothing: then he first looks in, and steps back for whoever stirs.
/// </summary>
internal sealed class TutorVisit(TutorialCharacterView tutor)
{
    /// <summary>Seconds in which he is noticed before he speaks.</summary>
    private const double TimeToBeSeen = 1.2;

    /// <summary>How often a player may turn away from his first words. After that they stay.</summary>
    private const int MostRefusals = 2;

    private static readonly Manner Usual = new(Rest: 20, LongestWait: 90, MindsAim: true), Urgent = new(Rest: 8, LongestWait: 40, MindsAim: false);

    private double _waited;
    private double? _lookedInAt;
    private int _refusals;
    private bool _isOverdue;

    /// <summary>He can come again at another time.</summary>
    public bool CanBeRefused => !_isOverdue && _refusals < MostRefusals;

    /// <param name="isUrgent">The player can hardly do anything before he knows this.</param>
    /// <param name="passed">Seconds since the last call.</param>
    public bool MayBegin(bool isUrgent, double passed)
    {
        _waited += passed;
        var manner = isUrgent ? Urgent : Usual;
        _isOverdue = _waited > manner.LongestWait;
        if (!IsWelcome(manner)) return false;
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

    /// <summary>The player has turned to something else at his first words.</summary>
    public void NoteRefusal() => _refusals++;

    /// <summary>The player has heard him out.</summary>
    public void End() => _refusals = 0;

    private bool IsWelcome(Manner manner)
    {
        if (NaturalBreak.IsNow || (QuietMoment.IsAfterReward && !manner.SeesHimReach)) return true;
        if (_lookedInAt is not { } since)
        {
            if (_isOverdue || (QuietMoment.HasRestedFor(manner.Rest) && !manner.SeesHimReach)) LookIn();
            return false;
        }
        if (!_isOverdue && (QuietMoment.IsTouchedSince(since) || manner.SeesHimReach))
        {
            StepBack();
            return false;
        }
        return Clock.RealTime - since >= TimeToBeSeen && (QuietMoment.IsMouseAtRest || QuietMoment.IsBetweenClicks);
    }

    private void LookIn()
    {
        _lookedInAt = Clock.RealTime;
        tutor.LookIn();
    }

    /// <summary>How long a lesson leaves the player alone, in seconds.</summary>
    /// <param name="Rest">Without a touch or a move of the mouse: more than he needs to read something before he clicks.</param>
    /// <param name="LongestWait">After which it comes however busy he is.</param>
    /// <param name="MindsAim">It does not come while the mouse has been led to something that a click would reach.</param>
    private sealed record Manner(double Rest, double LongestWait, bool MindsAim)
    {
        /// <summary>The player reaches for something.</summary>
        public bool SeesHimReach =>
            QuietMoment.IsMouseLed && (!QuietMoment.IsMouseAtRest || (MindsAim && (Pointer.IsOnWidget || BehindLesson.HasThing(Touches.Pointer))));
    }
}
