using System.Globalization;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Puts things on one plot of the town. Places are counted from the plot's middle, to the east and to the north; what is scattered keeps
/// off everything that stands there already. The same plot always turns out the same.
/// </summary>
/// <param name="colours">Those of another place than the one around.</param>
public sealed class Gardener(SceneObject plot, Vector2 size = default, Theme? colours = null)
{
    private const int Tries = 12;

    private readonly Random _chance = new(plot.Name.Aggregate(17, (seed, letter) => seed * 31 + letter));
    private readonly List<(Vector2 At, float Radius)> _taken = [];

    /// <summary>From west to east, and from south to north.</summary>
    public Vector2 Size => size;

    /// <summary>Half of it, less a margin: how far from the middle things may stand.</summary>
    public Vector2 Reach(float margin) => size / 2 - new Vector2(margin);

    /// <summary>An object of its own for something that the game will know by name, with places counted from its own middle.</summary>
    public Gardener Part(string name, float east = 0, float north = 0, Vector2 room = default, bool shown = true)
    {
        var part = new SceneObject(name, plot);
        part.Pose.LocalPosition = new Vector3(east, 0, north);
        part.SetActive(shown);
        if (room != default) KeepFree(new Patch(east - room.X / 2, north - room.Y / 2, east + room.X / 2, north + room.Y / 2));
        return new Gardener(part, room, colours);
    }

    /// <summary>Lets taps find it: a box over all of its room, on the layer that leads them to its feature.</summary>
    public Gardener Tappable(int layer, float tall)
    {
        plot.Layer = layer;
        plot.Add(new BoxCollider { Centre = new Vector3(0, tall / 2, 0), Size = new Vector3(size.X, tall, size.Y) });
        return this;
    }

    /// <summary>Gives the place to something that the game itself moves.</summary>
    public Gardener Home(Action<SceneObject> build)
    {
        build(plot);
        return this;
    }

    /// <summary>Something that needs so much room around it.</summary>
    public Gardener Put(string model, float east, float north, float yaw = 0, float scale = 1, float room = 2, float up = 0)
    {
        Stand(model, east, north, yaw, scale, up);
        _taken.Add((new Vector2(east, north), room));
        return this;
    }

    /// <summary>One of these people, who finds something to do there.</summary>
    public Gardener Busy(float east, float north, float yaw, params string[] people)
    {
        RandomAnimatorClipAnimations.Build(plot, new Vector3(east, 0, north), yaw, people);
        _taken.Add((new Vector2(east, north), 2));
        return this;
    }

    /// <summary>A part that never rests.</summary>
    public Gardener Moving(string model, Vector3 at, Component mover, bool throwsShadow = false)
    {
        var part = new SceneObject(model, plot);
        part.Pose.LocalPosition = at;
        part.Add(new ModelView { Model = model, Use = ModelUse.Working, ThrowsShadow = throwsShadow });
        part.Add(mover);
        return this;
    }

    /// <summary>Smoke over a chimney, drops over a fountain.</summary>
    public Gardener Emit(string effect, float east, float north, float up)
    {
        var source = new SceneObject(effect, plot);
        source.Pose.LocalPosition = new Vector3(east, up, north);
        source.Add(new ParticleEmitter { Effect = effect });
        return this;
    }

    /// <summary>A piece of ground on the plot, made to measure.</summary>
    public Gardener Pave(string kind, float east, float north, float width, float length, float yaw = 0)
    {
        Stand(new Paving(kind, default, new Vector2(width, length)).Model, east, north, yaw, 1, -Plot.TopOfKerbed);
        return this;
    }

    /// <summary>
    /// Things one by one, a line for each: model, east, north, then yaw, scale and the room around it where they are not 0, 1 and 2. A
    /// piece of ground has its size behind its name.
    /// </summary>
    public Gardener Arrange(string layout)
    {
        foreach (var line in layout.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var cells = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            bool ground = cells[0].StartsWith("ground/", StringComparison.Ordinal);
            float Cell(int i, float otherwise) => i < cells.Length ? float.Parse(cells[i], CultureInfo.InvariantCulture) : otherwise;
            if (ground) Stand($"{cells[0]} {cells[1]}", Cell(2, 0), Cell(3, 0), Cell(4, 0), 1, -Plot.TopOfKerbed);
            else Put(cells[0], Cell(1, 0), Cell(2, 0), Cell(3, 0), Cell(4, 1), Cell(5, 2));
        }
        return this;
    }

    /// <summary>Evenly from one place to another, both ends included.</summary>
    public Gardener Line(string model, Vector2 from, Vector2 to, float every, float yaw = 0, float scale = 1, float room = 2, float up = 0)
    {
        int steps = Math.Max(1, (int)MathF.Round(Vector2.Distance(from, to) / every));
        for (int i = 0; i <= steps; i++)
        {
            var at = Vector2.Lerp(from, to, i / (float)steps);
            Put(model, at.X, at.Y, yaw, scale, room, up);
        }
        return this;
    }

    /// <summary>Rows and columns around a place.</summary>
    public Gardener Grid(string model, Vector2 middle, (int East, int North) count, Vector2 step, float room = 2)
    {
        for (int i = 0; i < count.East; i++)
            for (int j = 0; j < count.North; j++)
            {
                var at = middle + new Vector2(i - (count.East - 1) / 2f, j - (count.North - 1) / 2f) * step;
                Put(model, at.X, at.Y, room: room);
            }
        return this;
    }

    /// <summary>Anywhere on the plot where there is room; of several models, parted by blanks, each time another.</summary>
    public Gardener Scatter(string models, int count, float room, float margin = 3, float scale = 1) =>
        Scatter(models, count, room, new Patch(-size.X / 2, -size.Y / 2, size.X / 2, size.Y / 2).Grown(-margin), scale);

    public Gardener Scatter(string models, int count, float room, Patch within, float scale = 1)
    {
        string[] kinds = models.Split(' ');
        for (int i = 0; i < count; i++)
            for (int tries = 0; tries < Tries; tries++)
            {
                var at = new Vector2(float.Lerp(within.West, within.East, _chance.NextSingle()),
                    float.Lerp(within.South, within.North, _chance.NextSingle()));
                if (_taken.Exists(other => Vector2.Distance(at, other.At) < room + other.Radius)) continue;
                Put(kinds[i % kinds.Length], at.X, at.Y, _chance.Next(360), scale * (.92f + _chance.NextSingle() * .2f), room);
                break;
            }
        return this;
    }

    /// <summary>Keeps a rectangle free of whatever is scattered later.</summary>
    public Gardener KeepFree(Patch patch)
    {
        const float Step = 4;
        for (float east = patch.West; east <= patch.East; east += Step)
            for (float north = patch.South; north <= patch.North; north += Step) _taken.Add((new Vector2(east, north), Step * .75f));
        return this;
    }

    private void Stand(string model, float east, float north, float yaw, float scale, float up = 0)
    {
        var thing = new SceneObject(model, plot);
        thing.Pose.LocalPosition = new Vector3(east, up, north);
        thing.Pose.LocalAngles = new Vector3(0, yaw, 0);
        thing.Pose.LocalScale = new Vector3(scale);
        thing.Add(new ModelView { Model = colours is null ? model : $"{model}@{colours.Name}" });
    }
}
