/*
 * Builds the town, plays both ways of its passers and samples where they are, looking for leaps
 * and for models in their way. Obstacles turns the standing models into points once, sorted by
 * squares of the ground; InTheWay then looks up only the squares around a passer's feet. Faults
 * gather in a sorted set, so one that lasts for many samples is reported once, and the test fails
 * at the end with all of them.
 */
using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery.Tests;

/// <summary>Follows the people of the town among its real models.</summary>
public sealed class PassersTests
{
    /// <summary>Half of a body's width; nothing below its knees or over its head is in the way.</summary>
    private const float Radius = .9f, Knee = 1.2f, Head = 4.5f;

    /// <summary>
    /// Seconds between two samples; 50 seconds make about 250 for each way.
    /// </summary>
    private const float Step = .2f;

    /// <summary>Long enough to take either way; in this time no passer vanishes, leaps or walks into anything.</summary>
    [Fact]
    public void Passers_keep_their_pace_and_keep_clear_of_all_that_stands()
    {
        using var host = new TestHost(start: Art.Art.Register);
        var town = host.Add(FactoryTown.Build());
        // Comes before the obstacles are gathered, since those are read from the models shown at
        // that moment.
        host.Step();
        var obstacles = Obstacles();
        var faults = new SortedSet<string>();
        var passers = town.GetAllBelow<TrajectoryCharacterAnimations>().ToArray();
        Assert.NotEmpty(passers);
        foreach (string way in (string[])[TrajectoryCharacterAnimations.Normal, TrajectoryCharacterAnimations.Invert])
        {
            foreach (var passer in passers) passer.Object.GetBelow<ClipPlayer>()!.Play(way);
            host.Step();
            // Taken after the new way has begun, so that the jump to its start does not count as a
            // leap.
            Vector3[] last = [.. passers.Select(PlaceOf)];
            for (float time = 0; time < 50; time += Step)
            {
                host.Pass(Step);
                foreach (var (i, passer) in passers.Index())
                {
                    var at = PlaceOf(passer);
                    // Allows a fifth more than walking speed covers in one sample. It has to come
                    // before the next check, which overwrites `last[i]`.
                    if (Vector3.Distance(at, last[i]) > FigureClips.WalkingSpeed * Step * 1.2f) faults.Add($"{passer.Object.Name} leaps");
                    if (InTheWay(obstacles, last[i] = at) is { } thing)
                        faults.Add($"{passer.Object.Name} {passer.Pose.LocalAngles.Y:0} walks into {thing}");
                }
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    private static Vector3 PlaceOf(TrajectoryCharacterAnimations passer) => passer.Object.GetBelow<OperatorAnimation>()!.Pose.Position;

    /// <summary>
    /// Squares are one unit wide and Radius is .9, so the nine around the feet hold all points near
    /// enough; a Radius over 1 would need more. Heights are levelled out here because Obstacles has
    /// already kept only points between knee and head.
    /// </summary>
    private static string? InTheWay(ILookup<(int, int), (Vector3 At, string Model)> obstacles, Vector3 feet) =>
        (from right in (int[])[-1, 0, 1]
         from forward in (int[])[-1, 0, 1]
         from point in obstacles[Square(feet + new Vector3(right, 0, forward))]
         where Vector3.Distance(point.At with { Y = feet.Y }, feet) < Radius
         select point.Model).FirstOrDefault();

    /// <summary>Points along the edges of all models, as far as they are at the height of a body, by the squares of the ground.</summary>
    private static ILookup<(int, int), (Vector3 At, string Model)> Obstacles() =>
        (from view in ModelView.Shown
         where view.Use == ModelUse.Standing && !view.Model.StartsWith("ground/", StringComparison.Ordinal)
         group view.Pose.LocalToWorld by view.Model into places
         let points = Edges(Models.Find(places.Key)!).DistinctBy(static at => Vector3.Round(at * 2)).ToArray()
         from place in places
         from point in points
         let at = Vector3.Transform(point, place)
         where at.Y - Plot.TopOfKerbed is > Knee and < Head
         select (At: at, Model: places.Key)).ToLookup(static point => Square(point.At));

    /// <summary>
    /// Sets points less than Radius apart along the sides of each triangle. A side of 2 gives
    /// (int)(2 / .9) + 1 = 3 points, at 0, .67 and 1.33; its end is left to the next side, which
    /// starts there.
    /// </summary>
    private static IEnumerable<Vector3> Edges(Mesh mesh) =>
        from triangle in mesh.Indices.Chunk(3)
        from corner in Enumerable.Range(0, 3)
        let start = mesh.Vertices[triangle[corner]].Position
        let end = mesh.Vertices[triangle[(corner + 1) % 3]].Position
        let count = (int)(Vector3.Distance(start, end) / Radius) + 1
        from i in Enumerable.Range(0, count)
        select Vector3.Lerp(start, end, i / (float)count);

    /// <summary>
    /// Rounds down instead of cutting off: -.5 belongs to square -1, whereas a bare cast would put
    /// it into 0 together with .5.
    /// </summary>
    private static (int, int) Square(Vector3 at) => ((int)MathF.Floor(at.X), (int)MathF.Floor(at.Z));
}
