using System.Numerics;

namespace Velmora.Engine;

/// <summary>
/// Finds short ways over flat ground. From each place it looks towards the goal, and towards the corners of whatever stands in between:
/// what stands elsewhere costs next to nothing.
/// </summary>
internal sealed class WayFinder
{
    /// <summary>How far off the free ground a way may begin and end.</summary>
    public const float Reach = 1;

    /// <summary>Distance at which corners are passed.</summary>
    private const float Margin = .05f;

    /// <summary>Corners tried before a goal counts as shut in.</summary>
    private const int Patience = 200;

    /// <summary>How much more the way ahead counts than the way so far: above 1 a way is found sooner and gets a little longer.</summary>
    private const float Haste = 1.3f;

    private const int Start = 0, Goal = 1, FirstCorner = 2;

    private struct Place
    {
        public Vector2 At;
        public float Walked;
        public int Before;
        public bool IsLeft;
    }

    private readonly List<Footprint> _obstacles = [];
    private readonly List<int> _inView = [];
    private readonly PriorityQueue<int, float> _open = new();
    private Place[] _places = [];
    private int[] _noticedFrom = [];

    /// <summary>Everything is counted from the middle of the ground, along its own axes.</summary>
    private WalkableGround _ground = null!;
    private Footprint _area;

    /// <summary>Fills in the corners of a way and its end; false when there is none.</summary>
    public bool Find(Vector2 from, Vector2 to, List<Vector2> way)
    {
        if (!Enter(from)) return false;
        Vector2 here = _ground.ToGround(from), there = _ground.ToGround(to);
        if (Free(here) is not { } start || Free(there) is not { } goal) return false;
        Prepare(start, goal);
        if (!Search()) return false;

        way.Clear();
        if (goal != there) way.Add(goal);
        for (int at = _places[Goal].Before; at != Start; at = _places[at].Before) way.Add(_places[at].At);
        if (start != here) way.Add(start);
        way.Reverse();
        for (int i = 0; i < way.Count; i++) way[i] = Vector2.Transform(way[i], _ground.ToWorld);
        way.Add(to);
        return true;
    }

    /// <summary>Takes in the ground at a place and the obstacles on it.</summary>
    private bool Enter(Vector2 point)
    {
        if (WalkableGround.At(point, Reach) is not { } found) return false;
        _ground = found;
        _area = found.Footprint;
        _obstacles.Clear();
        foreach (var obstacle in Obstacle.Standing)
            _obstacles.Add(Footprint.Around(_ground.ToGround(obstacle.ToWorld.Translation), obstacle.Size));
        return true;
    }

    private Vector2? Free(Vector2 point)
    {
        const int Rounds = 4;
        var free = Vector2.Clamp(point, _area.Low, _area.High);
        for (int round = 0; round < Rounds; round++)
        {
            int around = 0;
            while (around < _obstacles.Count && !_obstacles[around].Holds(free)) around++;
            if (around == _obstacles.Count) return Vector2.Distance(free, point) <= Reach + Margin ? free : null;
            free = _obstacles[around].Leave(free, Margin);
        }
        return null;
    }

    private void Prepare(Vector2 start, Vector2 goal)
    {
        int count = FirstCorner + _obstacles.Count * 4;
        if (_places.Length < count) (_places, _noticedFrom) = (new Place[count * 2], new int[count / 2]);
        Array.Fill(_places, new Place { Walked = float.MaxValue }, 0, count);
        Array.Fill(_noticedFrom, -1, 0, _obstacles.Count);
        _places[Start].At = start;
        _places[Start].Walked = 0;
        _places[Goal].At = goal;
        _open.Clear();
        _open.Enqueue(Start, 0);
    }

    private bool Search()
    {
        for (int tried = 0; tried < Patience && _open.TryDequeue(out int at, out _);)
        {
            if (at == Goal) return true;
            if (_places[at].IsLeft) continue;
            _places[at].IsLeft = true;
            tried++;
            LookRound(at);
        }
        return false;
    }

    /// <summary>Approaches the goal or, round whatever hides it, the first corners that can be seen.</summary>
    private void LookRound(int at)
    {
        bool found = false;
        _inView.Clear();
        _inView.Add(Goal);
        for (int i = 0; i < _inView.Count; i++)
        {
            int obstacle = FirstBetween(_places[at].At, _places[_inView[i]].At);
            if (obstacle < 0)
            {
                Approach(_inView[i], at);
                found = true;
            }
            else if (!found && _noticedFrom[obstacle] != at)
            {
                _noticedFrom[obstacle] = at;
                for (int corner = 0; corner < 4; corner++) Notice(FirstCorner + obstacle * 4 + corner, _obstacles[obstacle].Corner(corner, Margin));
            }
        }
    }

    private void Notice(int place, Vector2 at)
    {
        _places[place].At = at;
        if (!_places[place].IsLeft && _area.Holds(at)) _inView.Add(place);
    }

    private int FirstBetween(Vector2 from, Vector2 to)
    {
        var (first, nearest, way) = (-1, float.MaxValue, to - from);
        for (int i = 0; i < _obstacles.Count; i++)
            if (_obstacles[i].Enters(from, way) is { } distance && distance < nearest) (first, nearest) = (i, distance);
        return first;
    }

    private void Approach(int place, int before)
    {
        float walked = _places[before].Walked + Vector2.Distance(_places[before].At, _places[place].At);
        if (walked >= _places[place].Walked) return;
        (_places[place].Walked, _places[place].Before) = (walked, before);
        _open.Enqueue(place, walked + Vector2.Distance(_places[place].At, _places[Goal].At) * Haste);
    }
}
