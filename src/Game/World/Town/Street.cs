using System.Numerics;

namespace Velmora.Game;

public enum Runs
{
    East,
    North,
}

/// <summary>A straight street of the town: where its middle line lies, and from where to where it runs.</summary>
public sealed record Street(string Name, Runs Runs, float At, float From, float To, float Width)
{
    /// <summary>Two trucks pass each other here.</summary>
    public const float Avenue = 16;

    /// <summary>Top of the road.</summary>
    public const float Height = .43f;

    /// <summary>Wide enough for cars.</summary>
    public const float Lane = 11.5f;

    /// <summary>A point of its middle line.</summary>
    public Vector2 Place(float along) => Runs == Runs.East ? new(along, At) : new(At, along);

    public Patch Patch => Runs == Runs.East ? new(From, At - Width / 2, To, At + Width / 2) : new(At - Width / 2, From, At + Width / 2, To);
}
