using System.Numerics;

namespace Velmora.Game;

/// <summary>A spot where one citizen at a time does something.</summary>
/// <param name="Facing">Where he looks.</param>
/// <param name="Action">One of the <see cref="Stroller"/>'s.</param>
internal sealed record CitizenPoint(Vector2 At, Vector2 Facing, string Action)
{
    /// <summary>Children only talk here.</summary>
    public bool IsAdultOnly { get; init; }

    /// <summary>Afterwards he goes in there for a while.</summary>
    public Vector2? Door { get; init; }

    public bool IsBusy { get; set; }
}

/// <summary>Somewhere that citizens go: a trade post once it is built, or one of the park's sights.</summary>
internal sealed record Venue(CitizenPoint[] Points, Func<bool> IsOpen)
{
    private static readonly Vector2 Up = -Vector2.UnitY, Down = Vector2.UnitY, Right = Vector2.UnitX;

    public static Venue[] All(Func<PostSite, bool> isBuilt) =>
    [
        .. ParkPlan.Sites.Select(site => new Venue(Before(site), () => isBuilt(site))),
        Sight(new(new(-3, -14.3f), Down, Stroller.Look), new(new(-1.5f, -14.7f), Up, Stroller.Wave), new(new(.4f, -14.5f), Down, Stroller.Cheer),
            new(new(1.9f, -14.6f), Right, Stroller.Talk), new(new(3.1f, -14.3f), -Right, Stroller.Talk)),
        .. OnBothSides(new(new(1.1f, 2.85f), Up, Stroller.Look),
            new(new(2.7f, -1.2f), new(-1, 1), Stroller.Cheer), new(new(1.3f, -3), Down, Stroller.Wave)),
        .. OnBothSides(new(new(8.6f, -10.6f), Up, Stroller.Wave), new(new(7.4f, -11.2f), Right, Stroller.Look)),
        .. OnBothSides(new(new(2.7f, 12.9f), Right, Stroller.Talk), new(new(3.9f, 13), -Right, Stroller.Talk)),
        .. OnBothSides(new(new(4.2f, 23.3f), Down, Stroller.Stretch) { IsAdultOnly = true }, new(new(5.6f, 23.4f), Down, Stroller.Idle)),
    ];

    private static CitizenPoint[] Before(PostSite site)
    {
        float outwards = MathF.Sign(site.At.X), front = site.Radius * .92f;
        return
        [
            new(site.At + new Vector2(-.3f * outwards, front), Up, Stroller.Look) { Door = site.HasDoor ? site.At + Down * 1.4f : null },
            new(site.At + new Vector2(1.1f * outwards, front), Down, Stroller.Cheer),
        ];
    }

    private static Venue Sight(params CitizenPoint[] points) => new(points, static () => true);

    private static Venue[] OnBothSides(params CitizenPoint[] points) =>
    [
        Sight(points),
        Sight([.. points.Select(static point => point with { At = ParkPlan.Mirror(point.At), Facing = ParkPlan.Mirror(point.Facing) })]),
    ];
}
