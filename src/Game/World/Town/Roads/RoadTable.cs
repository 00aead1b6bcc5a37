using System.Globalization;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Reads roads from a table, a line for each place: its number, how far east and north it lies on the town's plan, where vehicles head
/// there, and the places they drive on to; "&lt;7" is reached in reverse. Numbers may be left out. Between two places a road bends
/// like a circle. Whoever drives a road the wrong way pays dearly, so nobody does while there is another.
/// </summary>
public static class RoadTable
{
    private const float WrongWay = 100;

    private static readonly string[] Headings = ["north", "east", "south", "west"];

    public static RoadPath Read(string name, string table)
    {
        var lines = table.Split('\n').Select(static line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray();
        var nodes = lines.ToDictionary(static cells => int.Parse(cells[0], CultureInfo.InvariantCulture), Place);
        foreach (string[] cells in lines)
            foreach (string next in cells.Skip(4))
                Join(nodes[int.Parse(cells[0], CultureInfo.InvariantCulture)], nodes[int.Parse(next.TrimStart('<'), CultureInfo.InvariantCulture)], next[0] == '<');
        return new RoadPath(name, [.. nodes.Values]);
    }

    private static Node Place(string[] cells)
    {
        var at = new Vector2(Number(cells[1]), Number(cells[2]));
        int heading = Array.IndexOf(Headings, cells[3]);
        float yaw = heading >= 0 ? heading * 90 : Number(cells[3]);
        return new Node((int)Number(cells[0]), FactoryTown.ToWorld(at.X, at.Y, TownPlan.HeightAt(at)), Turn.FromAngles(0, yaw + FactoryTown.StreetYaw, 0));
    }

    private static float Number(string cell) => float.Parse(cell, CultureInfo.InvariantCulture);

    private static void Join(Node from, Node to, bool reverse)
    {
        float length = Vector3.Distance(from.Position, to.Position);
        from.NeighborIndexes.Add(to.Index);
        from.Weights.Add(length);
        to.NeighborIndexes.Add(from.Index);
        to.Weights.Add(length * WrongWay);
        Vector3 leaves = Handle(from, to, reverse ? -1 : 1), arrives = Handle(to, from, reverse ? 1 : -1);
        if (from.Index > to.Index) from.ControlPoints[to.Index] = (leaves, arrives);
        else to.ControlPoints[from.Index] = (arrives, leaves);
    }

    /// <summary>Where the curve of a circle has it that leaves a place along its heading, or against it, and ends at the other.</summary>
    private static Vector3 Handle(Node at, Node other, int side)
    {
        var chord = other.Position - at.Position;
        var heading = Vector3.Transform(Vector3.UnitZ, at.Rotation) * side;
        float length = chord.Length(), cosine = Vector3.Dot(heading, chord) / length;
        return at.Position + heading * (length * 2 / (3 * (1 + cosine))) + chord with { X = 0, Z = 0 } / 3;
    }
}
