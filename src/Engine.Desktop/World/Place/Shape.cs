using System.Numerics;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Velmora.Engine.Desktop;

/// <summary>A model's mesh with what drawing it depends on. It does not change once made, so any thread may read it.</summary>
internal sealed class Shape
{
    /// <summary>A model this many times wider than high lies on the ground.</summary>
    private const float FlatFrom = 7;

    /// <summary>A thing throws its shadow, and takes some of the sky, this many times its height away. What lies flat throws none.</summary>
    private const float ShadowReach = 1.2f;

    /// <summary>The longer a model is, the farther its ends swing when it turns.</summary>
    private const int HeadingsPerUnit = 32, FewestHeadings = 32, MostHeadings = 256;

    public static readonly Shape Empty = new("", new Mesh());

    private readonly Mesh _mesh;

    public Shape(string model, Mesh mesh)
    {
        Model = model;
        _mesh = mesh;
        Box = Box.Empty;
        foreach (var corner in Corners) Box = Box.With(corner.Position);
        if (Corners.Length == 0) Box = default;
        float reach = Vector3.Max(-Box.Low, Box.High) is var far ? MathF.Max(far.X, far.Z) : 0;
        Headings = (int)Math.Clamp(BitOperations.RoundUpToPowerOf2((uint)(reach * HeadingsPerUnit)), FewestHeadings, MostHeadings);
        Reach = Vector3.Max(-Box.Low, Box.High).Length();
        IsFlat = MathF.Min(Box.Size.X, Box.Size.Z) >= FlatFrom * Box.Size.Y;
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(MemoryMarshal.AsBytes(Corners));
        hash.AppendData(MemoryMarshal.AsBytes(Triangles));
        Hash = hash.GetHashAndReset();
    }

    public string Model { get; }
    public ReadOnlySpan<Vertex> Corners => CollectionsMarshal.AsSpan(_mesh.Vertices);
    public ReadOnlySpan<int> Triangles => CollectionsMarshal.AsSpan(_mesh.Indices);

    /// <summary>One of the corners, where the model stands.</summary>
    /// <param name="tint">As light counts it.</param>
    public static Vertex Placed(Vertex corner, in Matrix4x4 place, Vector3 tint)
    {
        corner.Position = Vector3.Transform(corner.Position, place);
        corner.Normal = Vector3.Normalize(Vector3.TransformNormal(corner.Normal, place));
        corner.Colour *= tint;
        return corner;
    }

    /// <summary>The corners as they are drawn while the model moves.</summary>
    public ModelCorner[] Painted => field ??= [.. _mesh.Vertices.Select(static corner => ModelCorner.From(corner))];
    public Box Box { get; }

    /// <summary>No corner lies farther from the model's place.</summary>
    public float Reach { get; }

    /// <summary>Headings in a full turn that can be told apart.</summary>
    public int Headings { get; }

    /// <summary>Around all that looks different when the shape stands there.</summary>
    public Box Influence(in Box placed)
    {
        var reach = new Vector3(IsFlat ? 0 : placed.Size.Y * ShadowReach);
        return new Box(placed.Low - reach, placed.High + reach);
    }

    /// <summary>The smallest rectangle of the picture plane around the shape, turned by a matrix.</summary>
    public (Vector2 Low, Vector2 High) Outline(Look look, in Matrix4x4 turn)
    {
        var back = Matrix4x4.Transpose(turn);
        Vector3 right = Vector3.TransformNormal(look.Right, back), up = Vector3.TransformNormal(look.Up, back);
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (ref readonly var corner in Corners)
        {
            var at = new Vector2(Vector3.Dot(corner.Position, right), Vector3.Dot(corner.Position, up));
            (low, high) = (Vector2.Min(low, at), Vector2.Max(high, at));
        }
        return (low, high);
    }

    /// <summary>Names the content: two meshes with the same hash look the same.</summary>
    public byte[] Hash { get; }

    /// <summary>Streets, plots and beds: they take their light from a map, fine and cheap, while all else keeps it in its corners.</summary>
    public bool IsFlat { get; }
}
