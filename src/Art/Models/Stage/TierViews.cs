using System.Numerics;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>What the factory looks like at each tier: pieces of its town, cut out where a picture ends.</summary>
internal static class TierViews
{
    /// <summary>What the large and the small picture show from left to right, in world units.</summary>
    private const float Span = 76.4f, SmallSpan = 30;

    /// <summary>Beyond the picture only what throws shadows into it counts.</summary>
    private static readonly Vector2 Reach = new(Span / 2 + 3, 17);

    /// <summary>
    /// The middle of each view, forward and right, and the grade of the machines in it, beginning with the first tier. The last three are for
    /// all later ones.
    /// </summary>
    private static readonly (double X, double Z, int Grade)[] Views =
    [
        (-14.5, -11.5, 1), (-5.8, -4.8, 1), (-5.4, -7.1, 1), (-4, -13, 1), (12, 2, 1), (2.5, 13, 1), (14.5, 14.5, 1),
        (0, 0, 2), (-2.5, -12, 3), (1.5, 1.5, 3),
    ];

    /// <summary>The picture plane of the game's camera, seen from a town whose streets run along the axes.</summary>
    private static readonly Vector3 Right = Turned(Vector3.UnitX), Up = Turned(Vector3.UnitY);

    public static void Register()
    {
        foreach (var (tier, view) in Views.Index()) Models.Add($"stage/tier.{tier + 1}", () => Cut(view));
    }

    public static void RegisterPictures()
    {
        for (int tier = 1; tier <= Views.Length; tier++)
        {
            var picture = new ModelPicture($"stage/tier.{tier}") { Width = 880, Height = 314, Span = Span, Radius = 24 };
            Add($"prestige/tier.{tier}", picture);
            Add($"prestige/tier.{tier}.small", picture with { Width = 224, Height = 148, Span = SmallSpan, Radius = 20 });
        }
    }

    private static void Add(string name, ModelPicture picture) => Sprites.Add(new Sprite(name, new Vector2(picture.Width, picture.Height), picture));

    private static Mesh Cut((double X, double Z, int Grade) view)
    {
        var piece = new Mesh();
        var corners = new List<Vertex>();
        foreach (var (model, (x, y, z), heading, scale) in TableScene.Spots)
        {
            var place = Matrix4x4.CreateScale((float)scale) * Matrix4x4.CreateRotationY(float.DegreesToRadians(-(float)heading))
                * Matrix4x4.CreateTranslation(Units.ToWorld(Units.Vector((x - view.X, y, z - view.Z))));
            string graded = $"{model}.{view.Grade}";
            var whole = Models.Find(view.Grade > 1 && Models.Has(graded) ? graded : model)!;
            for (int i = 0; i < whole.Indices.Count; i += 3)
            {
                corners.Clear();
                for (int k = 0; k < 3; k++) corners.Add(Placed(whole.Vertices[whole.Indices[i + k]], place));
                Keep(corners);
                for (int k = 2; k < corners.Count; k++) Add(piece, corners[0], corners[k - 1], corners[k]);
            }
        }
        return piece;
    }

    private static Vertex Placed(Vertex corner, in Matrix4x4 place) => corner with
    {
        Position = Vector3.Transform(corner.Position, place),
        Normal = Vector3.Normalize(Vector3.TransformNormal(corner.Normal, place)),
    };

    private static void Add(Mesh mesh, params ReadOnlySpan<Vertex> corners)
    {
        foreach (var corner in corners)
        {
            mesh.Indices.Add(mesh.Vertices.Count);
            mesh.Vertices.Add(corner);
        }
    }

    /// <summary>Cuts off what lies outside of the picture.</summary>
    private static void Keep(List<Vertex> corners)
    {
        foreach (var (side, reach) in new[] { (Right, Reach.X), (-Right, Reach.X), (Up, Reach.Y), (-Up, Reach.Y) })
        {
            float Inside(Vertex corner) => reach - Vector3.Dot(corner.Position, side);
            if (corners.TrueForAll(corner => Inside(corner) >= 0)) continue;
            Vertex[] before = [.. corners];
            corners.Clear();
            for (int i = 0; i < before.Length; i++)
            {
                Vertex a = before[i], b = before[(i + 1) % before.Length];
                float insideA = Inside(a), insideB = Inside(b);
                if (insideA >= 0) corners.Add(a);
                if (insideA >= 0 != insideB >= 0) corners.Add(Between(a, b, insideA / (insideA - insideB)));
            }
        }
    }

    private static Vertex Between(in Vertex a, in Vertex b, float share) => a with
    {
        Position = Vector3.Lerp(a.Position, b.Position, share),
        Colour = Vector3.Lerp(a.Colour, b.Colour, share),
    };

    private static Vector3 Turned(Vector3 axis) => Vector3.Transform(axis, Turn.FromAngles(42, 225, 0));
}
