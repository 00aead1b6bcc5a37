using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>A model that stands still, as it was when it was last looked at.</summary>
internal sealed record Standing(Shape Shape, Matrix4x4 Place, Colour Tint, string Light, int Layer)
{
    /// <summary>Places of the world, each with its own light, lie at least this far above each other.</summary>
    private const float LevelHeight = 250;

    /// <summary>What is at most this high above its level's height stands on the ground.</summary>
    public const float OnGround = 4;

    public Box Box { get; } = Shape.Box.Placed(Place);

    public int Level => LevelOf(Place.M42);

    public bool IsLike(Shape shape, in Matrix4x4 place, Colour tint, string light, int layer) =>
        Shape == shape && Place == place && Tint == tint && Light == light && Layer == layer;

    public static int LevelOf(float height) => (int)MathF.Round(height / LevelHeight);

    public static float HeightOf(int level) => level * LevelHeight;
}
