using System.Globalization;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Reads roads from a table of one-way lanes on the town's plan, a line for each. A lane leads from place to place: "6=-99.6,12" puts
/// place 6 so far east and north, "6" comes back to it, and "-99.6,35" is a corner on the way, which is rounded. Places that only join
/// lanes have names instead of numbers. A lane that begins with "back" is driven in reverse, and one that begins with "aside" only by those
/// who park there. Driving a lane the wrong way costs so much that no vehicle does it.
/// </summary>
public sealed class RoadTable
{
    /// <summary>How tightly vehicles turn.</summary>
    public const float Truck = 7, Forklift = 3.5f;

    /// <summary>What a lane costs against its length, for those who should not take it.</summary>
    private const float WrongWay = 100, Aside = 3;

    /// <summary>Points that lie closer together are one.</summary>
    private const float Touching = .05f;

    private readonly float _radius;
    private readonly Func<Vector2, float> _heightAt;
    private readonly List<Node?> _nodes = [];
    private readonly Dictionary<string, Vector2> _places = [];
    private readonly Dictionary<string, Node> _placeNodes = [];

    private RoadTable(float radius, Func<Vector2, float> heightAt) => (_radius, _heightAt) = (radius, heightAt);

    /// <param name="radius">Of corners that have room for it.</param>
    /// <param name="heightAt">Top of the ground at a place of the plan.</param>
    public static RoadPath Read(string name, float radius, string table, Func<Vector2, float> heightAt)
    {
        string[][] lanes = [.. table.Split('\n').Select(static line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
        var reader = new RoadTable(radius, heightAt);
        foreach (string cell in lanes.SelectMany(static cells => cells)) reader.Define(cell);
        foreach (string[] lane in lanes) reader.Lay(lane);
        // A short road has too few corners to fill the numbers between its places; those left lead nowhere.
        return new RoadPath(name, [.. reader._nodes.Select(static (node, number) => node ?? new Node(number, default, Quaternion.Identity))]);
    }

    private void Define(string cell)
    {
        if (cell.Split('=') is not [var place, var at]) return;
        _places.Add(place, Point(at));
        while (NumberOf(place) >= _nodes.Count) _nodes.Add(null);
    }

    private void Lay(string[] lane)
    {
        bool isReversed = lane[0] == "back", isAside = lane[0] == "aside";
        string[] cells = [.. lane.Skip(isReversed || isAside ? 1 : 0).Select(static cell => cell.Split('=')[0])];
        Vector2[] points = [.. cells.Select(cell => _places.TryGetValue(cell, out var place) ? place : Point(cell))];
        int facing = isReversed ? -1 : 1;

        var last = PlaceNode(cells[0], Direction(0) * facing);
        for (int i = 1; i < cells.Length; i++)
        {
            var arriving = Direction(i - 1);
            if (_places.ContainsKey(cells[i]))
            {
                GoTo(PlaceNode(cells[i], arriving * facing), arriving, arriving);
                continue;
            }
            var leaving = Direction(i);
            float turn = MathF.Acos(Math.Clamp(Vector2.Dot(arriving, leaving), -1, 1));
            float cut = Math.Min(_radius * MathF.Tan(turn / 2), Math.Min(RoomTowards(i, i - 1), RoomTowards(i, i + 1)));
            GoToPoint(points[i] - arriving * cut, arriving, arriving);
            if (IsAt(points[i + 1], points[i] + leaving * cut) && _places.ContainsKey(cells[i + 1]))
                GoTo(PlaceNode(cells[++i], leaving * facing), arriving, leaving);
            else GoToPoint(points[i] + leaving * cut, arriving, leaving);
        }

        Vector2 Direction(int from) => Vector2.Normalize(points[from + 1] - points[from]);

        // Two corners share what lies between them.
        float RoomTowards(int corner, int other) => Vector2.Distance(points[corner], points[other]) / (_places.ContainsKey(cells[other]) ? 1 : 2);

        void GoToPoint(Vector2 at, Vector2 from, Vector2 to)
        {
            if (!IsAt(FactoryTown.ToPlan(last.Position), at)) GoTo(AddNode(null, at, to * facing), from, to);
        }

        void GoTo(Node next, Vector2 from, Vector2 to)
        {
            Join(last, next, from, to, isAside ? Aside : 1);
            last = next;
        }
    }

    private Node PlaceNode(string place, Vector2 heading) =>
        _placeNodes.TryGetValue(place, out var node) ? node : _placeNodes[place] = AddNode(NumberOf(place), _places[place], heading);

    /// <param name="number">Null for the next that no place has.</param>
    private Node AddNode(int? number, Vector2 at, Vector2 heading)
    {
        int index = number ?? FreeNumber();
        var position = FactoryTown.ToWorld(at.X, at.Y, _heightAt(at));
        return _nodes[index] = new Node(index, position, Turn.Along(FactoryTown.ToWorld(heading.X, heading.Y)));
    }

    private int FreeNumber()
    {
        for (int i = 0; i < _nodes.Count; i++)
            if (_nodes[i] is null && !_places.ContainsKey(i.ToString(CultureInfo.InvariantCulture))) return i;
        _nodes.Add(null);
        return _nodes.Count - 1;
    }

    /// <summary>With a straight line, or with the arc of a circle when the directions differ.</summary>
    private static void Join(Node from, Node to, Vector2 leaving, Vector2 arriving, float cost)
    {
        var chord = to.Position - from.Position;
        float length = chord.Length();
        from.NeighborIndexes.Add(to.Index);
        from.Weights.Add(length * cost);
        to.NeighborIndexes.Add(from.Index);
        to.Weights.Add(length * WrongWay);

        float reach = length * 2 / (3 * (1 + Vector2.Dot(leaving, Vector2.Normalize(leaving + arriving))));
        var climb = Vector3.UnitY * chord.Y / 3;
        var first = from.Position + FactoryTown.ToWorld(leaving.X, leaving.Y) * reach + climb;
        var second = to.Position - FactoryTown.ToWorld(arriving.X, arriving.Y) * reach - climb;
        if (from.Index > to.Index) from.ControlPoints[to.Index] = (first, second);
        else to.ControlPoints[from.Index] = (second, first);
    }

    private static bool IsAt(Vector2 one, Vector2 other) => Vector2.Distance(one, other) < Touching;

    private static int? NumberOf(string place) => int.TryParse(place, CultureInfo.InvariantCulture, out int number) ? number : null;

    private static Vector2 Point(string cell) => cell.Split(',') is [var east, var north]
        ? new Vector2(float.Parse(east, CultureInfo.InvariantCulture), float.Parse(north, CultureInfo.InvariantCulture))
        : throw new FormatException($"\"{cell}\" is neither a place nor a point.");
}
