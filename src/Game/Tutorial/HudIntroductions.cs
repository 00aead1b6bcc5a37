using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A part of the HUD that comes to a newcomer in its turn.</summary>
/// <param name="Name">Under which it is saved.</param>
/// <param name="Windows">What it leads to. The player may come there by another way, and then knows it.</param>
internal sealed record HudThing(string Name, Func<IHudArrival?> Find, Type[] Windows);

/// <summary>
/// Lets whatever is new to a newcomer's HUD say what it is for, one thing after the other, while he goes on playing. What he had no time to read
/// comes once more, and what he has found out by himself not at all.
/// </summary>
internal sealed class HudIntroductions(IDataBase db, HudThing[] things)
{
    /// <summary>Seconds for which the words stay, which are enough to read them, and between two things.</summary>
    private const double Stay = 12, TimeToRead = 5, Pause = 8;

    /// <summary>Seconds between two looks for something new.</summary>
    private const double LookPeriod = .3;

    private const int MostTimes = 2;

    /// <summary>How often each may still speak.</summary>
    private readonly DbValue<int>[] _left = [.. things.Select(thing => new DbValue<int>(db, $"hudToTell.{thing.Name}", 0, SaveType.CityIndependent))];

    private PartHint? _speaker;
    private DbValue<int>? _speakersLeft;
    private double _read, _nextTurn;

    public bool IsSpeaking => _speaker is not null;

    /// <summary>The player has begun to learn. Saved with what the caller saves next.</summary>
    public void BeginAnew()
    {
        foreach (var left in _left) left.SaveWithNext(MostTimes);
    }

    /// <summary>The tutor says what it is for.</summary>
    public void Spare(IHudArrival part) => _left[Array.FindIndex(things, thing => thing.Find() == part)].Save(0);

    /// <summary>Called once in every scene.</summary>
    public void Begin()
    {
        foreach (var (thing, left) in things.Zip(_left))
            thing.Find()?.View.Get<Button>()!.Clicked.Add(() => NoteKnown(left));
    }

    /// <summary>Called in every frame.</summary>
    /// <param name="isScreenFree">Nothing has the player's attention.</param>
    public void Tick(bool isScreenFree)
    {
        if (ViewHolder.CurrentPanel is { } window) NoteSeen(window.GetType());
        if (_speaker is not null) Follow(_speaker, isScreenFree);
        else if (isScreenFree && Clock.RealTime >= _nextTurn && QuietMoment.HasPlayedForAMoment) BeginNext();
    }

    private void NoteSeen(Type window)
    {
        for (int place = 0; place < things.Length; place++)
            if (things[place].Windows.Contains(window)) NoteKnown(_left[place]);
    }

    private static void NoteKnown(DbValue<int> left)
    {
        if (left.Value > 0) left.Save(0);
    }

    private void BeginNext()
    {
        _nextTurn = Clock.RealTime + LookPeriod;
        for (int place = 0; place < things.Length; place++)
        {
            if (_left[place].Value <= 0 || things[place].Find()?.View is not { Object.ActiveInScene: true } view) continue;
            if (view.Pose.LocalScale.X != 1) return; // it still pops up, and the bubble keeps to the screen by its size
            var speaker = view.Get<PartHint>()!;
            speaker.Tell(Stay);
            if (speaker.IsTelling) (_speaker, _speakersLeft, _read) = (speaker, _left[place], 0);
            return;
        }
    }

    private void Follow(PartHint speaker, bool isScreenFree)
    {
        if (speaker.IsTelling) _read += Clock.RealDelta;
        if (!isScreenFree) speaker.Hush();
        if (speaker.IsTelling) return;
        bool isKnown = _read >= TimeToRead || speaker.Rect.Covers(Touches.Pointer);
        _speakersLeft!.Save(isKnown ? 0 : Math.Max(0, _speakersLeft.Value - 1));
        (_speaker, _nextTurn) = (null, Clock.RealTime + Pause);
    }
}
