using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>The triangles of a block and its surroundings in one piece, relative to the block's middle.</summary>
internal sealed class BlockScene
{
    private readonly List<Vector3> _points = [];
    private readonly List<int> _triangles = [], _flat = [];
    private Box _region;

    public BlockScene(BlockContent content, float side)
    {
        Square = new Box(new Vector3(-side / 2, 0, -side / 2), new Vector3(side / 2, 0, side / 2));
        _region = Square;
        // The own corners come first, so that their points have the same numbers.
        foreach (var stood in content.Own) AddOwn(stood);
        OwnTriangles = [.. _triangles];
        foreach (var stood in content.Around) AddAround(stood);
        Points = [.. _points];
        Triangles = [.. _triangles];
        FlatTriangles = [.. _flat];
    }

    /// <summary>The ground of the block.</summary>
    public Box Square { get; }

    /// <summary>Around everything whose light is wanted.</summary>
    public Box Region => _region;

    /// <summary>Everything that can stand in the way of light.</summary>
    public Vector3[] Points { get; }
    public int[] Triangles { get; }

    /// <summary>The ground, which blocks no light.</summary>
    public int[] FlatTriangles { get; }

    /// <summary>What stands in the block itself.</summary>
    public List<Vertex> OwnCorners { get; } = [];
    public int[] OwnTriangles { get; }

    /// <summary>Points out of one of its own triangles, and is twice as long as that is large.</summary>
    public Vector3 Across(int first)
    {
        var at = Points[OwnTriangles[first]];
        return Vector3.Cross(Points[OwnTriangles[first + 1]] - at, Points[OwnTriangles[first + 2]] - at);
    }

    private void AddOwn(in Stood stood)
    {
        var tint = Lighting.Linear(stood.Tint);
        foreach (var corner in stood.Shape.Corners)
        {
            var placed = Shape.Placed(corner, stood.Place, tint);
            OwnCorners.Add(placed);
            _region = _region.With(placed.Position);
        }
        AddTriangles(stood, _triangles);
    }

    private void AddAround(in Stood stood)
    {
        if (stood.Shape.IsFlat) AddFlat(stood);
        else AddTriangles(stood, _triangles);
    }

    private void AddTriangles(in Stood stood, List<int> into)
    {
        int first = _points.Count;
        bool mirrored = stood.Place.GetDeterminant() < 0;
        foreach (var corner in stood.Shape.Corners) _points.Add(Vector3.Transform(corner.Position, stood.Place));
        var own = stood.Shape.Triangles;
        for (int i = 0; i < own.Length; i += 3)
        {
            into.Add(first + own[i]);
            into.Add(first + own[mirrored ? i + 2 : i + 1]);
            into.Add(first + own[mirrored ? i + 1 : i + 2]);
        }
    }

    /// <summary>A street map may be far larger than a block: only what lies in the block counts.</summary>
    private void AddFlat(in Stood stood)
    {
        var own = stood.Shape.Triangles;
        Span<Vector3> at = stackalloc Vector3[3];
        for (int i = 0; i < own.Length; i += 3)
        {
            var box = Box.Empty;
            for (int k = 0; k < 3; k++) box = box.With(at[k] = Vector3.Transform(stood.Shape.Corners[own[i + k]].Position, stood.Place));
            if (!box.MeetsFromAbove(Square)) continue;
            _region = _region.With(_region.Low with { Y = box.Low.Y }).With(_region.High with { Y = box.High.Y });
            for (int k = 0; k < 3; k++)
            {
                _flat.Add(_points.Count);
                _points.Add(at[k]);
            }
        }
    }
}
