using System.Numerics;

namespace Velmora.Engine;

/// <summary>One corner of a triangle; colour and glow are linear light, not screen values.</summary>
public struct Vertex
{
    public Vector3 Position, Normal, Colour, Glow;
}

/// <summary>
/// A painted triangle mesh in world units, feet at y = 0. Corners run so that the cross product of a triangle's edges points outwards.
/// </summary>
public sealed class Mesh
{
    public List<Vertex> Vertices { get; } = [];
    public List<int> Indices { get; } = [];

    public int Triangles => Indices.Count / 3;
}
