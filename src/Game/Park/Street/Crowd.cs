using System.Numerics;

namespace Velmora.Game;

/// <summary>Lets those who walk step aside for each other and for those who stand. It holds none of them up, so none can get stuck.</summary>
internal static class Crowd
{
    /// <summary>Steps: the room that two keep between their middles, and how early they see each other coming.</summary>
    private const float Room = .8f, Sight = 1.7f;

    public static void MakeWay(Stroller[] people)
    {
        foreach (var person in people) person.StepAside(person.IsWalking ? WayRound(person, people) : Vector2.Zero);
    }

    private static Vector2 WayRound(Stroller walker, Stroller[] people)
    {
        var right = new Vector2(-walker.Heading.Y, walker.Heading.X);
        float aside = 0;
        foreach (var other in people)
        {
            var towards = other.At - walker.At;
            if (towards.LengthSquared() > Sight * Sight || other == walker || !other.IsSeen) continue;

            float beside = Vector2.Dot(towards, right), lacking = Math.Max(0, Room - Math.Abs(beside));
            aside -= MathF.CopySign(other.IsWalking ? lacking / 2 : lacking, beside);
        }

        return right * Math.Clamp(aside, -Room, Room);
    }
}
