using System.Numerics;

namespace Velmora.Engine;

/// <summary>
/// Tells objects after every physics step which colliders have entered their volumes, stay there or have left. Who was hidden learns
/// what has left when it is shown again.
/// </summary>
internal static class Meetings
{
    /// <summary>What one side knows of the other. Whoever was hidden in between is met anew.</summary>
    private readonly record struct Meeting(Collider Self, Collider Other, int SelfShown, int OtherShown);

    /// <summary>Something that can be met, between two planes across the x axis.</summary>
    private readonly record struct Place(float Low, float High, Solid Solid, Collider Collider);

    private static readonly List<Place> Row = [];
    private static HashSet<Meeting> before = [], now = [];

    public static void Step()
    {
        (before, now) = (now, before);
        now.Clear();
        LineUp();
        for (int i = 0; i < Row.Count; i++)
            for (int j = i + 1; j < Row.Count && Row[j].Low <= Row[i].High; j++) Compare(Row[i], Row[j]);

        foreach (var meeting in before)
            if (!now.Contains(meeting)) End(meeting);
        foreach (var meeting in now)
            if (before.Contains(meeting)) Tell(meeting, static call => call.Component.OnStay(call.Other));
            else if (meeting.Self.Running) Tell(meeting, static call => call.Component.OnEnter(call.Other));
            else now.Remove(meeting);
    }

    public static void Reset()
    {
        before.Clear();
        now.Clear();
    }

    private static void LineUp()
    {
        Row.Clear();
        foreach (var collider in Collider.Standing)
        {
            if (collider.IsPickable) continue;
            var solid = collider.Solid;
            Add(solid, collider);
            if (collider.Get<FallingBody>() is { } body && body.LastFall != Vector3.Zero)
                Add(new Solid(solid.Middle - body.LastFall / 2, body.LastFall / 2), collider);
        }
        Row.Sort(static (a, b) => a.Low.CompareTo(b.Low));
    }

    private static void Add(in Solid solid, Collider collider)
    {
        float reach = solid.Reach(Vector3.UnitX);
        Row.Add(new Place(solid.Middle.X - reach, solid.Middle.X + reach, solid, collider));
    }

    private static void Compare(in Place a, in Place b)
    {
        if (!a.Collider.IsVolume && !b.Collider.IsVolume || a.Collider.Object == b.Collider.Object || !a.Solid.Meets(b.Solid)) return;
        now.Add(new Meeting(a.Collider, b.Collider, a.Collider.TimesShown, b.Collider.TimesShown));
        now.Add(new Meeting(b.Collider, a.Collider, b.Collider.TimesShown, a.Collider.TimesShown));
    }

    private static void End(in Meeting meeting)
    {
        if (meeting.Self.Running) Tell(meeting, static call => call.Component.OnLeave(call.Other));
        else if (meeting.Self.Exists()) now.Add(meeting);
    }

    private static void Tell(in Meeting meeting, Action<(Component Component, Collider Other)> hook)
    {
        var components = meeting.Self.Object.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i].Running) Isolated.Run((components[i], meeting.Other), hook);
    }
}
