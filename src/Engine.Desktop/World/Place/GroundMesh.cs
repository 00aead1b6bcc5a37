using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>A corner of the ground with its screen colours in full light and in full shade; the map of light says how much of each to mix.</summary>
internal readonly record struct GroundCorner(Vector3 Position, Vector2 MapPlace, uint Lit, uint Shade);

/// <summary>Everything that lies flat, in one piece.</summary>
internal sealed record GroundMesh(GroundCorner[] Corners, int[] Triangles, Chunk[] Chunks)
{
    /// <summary>Side faces read the map a little inside their slab, not in the gutter at its foot.</summary>
    private const float Inside = .67f;

    public static GroundMesh Build(IReadOnlyList<Standing> flat, Lighting lighting, Look look, float grain)
    {
        var (corners, triangles) = (new List<GroundCorner>(), new List<int>());
        // What is drawn first saves the pixels below it.
        foreach (var model in flat.OrderByDescending(static model => model.Box.High.Y))
        {
            int first = corners.Count;
            var tint = Lighting.Linear(model.Tint);
            foreach (var corner in model.Shape.Corners)
            {
                var placed = Shape.Placed(corner, model.Place, tint);
                var inside = placed.Position - placed.Normal * (Inside * grain);
                var mapPlace = new Vector2(inside.X, inside.Z);
                corners.Add(new GroundCorner(placed.Position, mapPlace, lighting.OpenScreen(placed), lighting.ShadeScreen(placed)));
            }
            // What was added last mostly lies on top.
            var own = model.Shape.Triangles;
            for (int i = own.Length - 3; i >= 0; i -= 3)
            {
                var (a, b, c) = (first + own[i], first + own[i + 1], first + own[i + 2]);
                if (Faces(a, b, c)) triangles.AddRange([a, b, c]);
            }
        }
        var (sorted, chunks) = Chunk.Sort(triangles, corner => corners[corner].Position, BlockBake.Side * grain);
        return new GroundMesh([.. corners], sorted, chunks);

        bool Faces(int a, int b, int c) => Vector3.Dot(
            Vector3.Cross(corners[b].Position - corners[a].Position, corners[c].Position - corners[a].Position), look.Forward) < 0;
    }
}
