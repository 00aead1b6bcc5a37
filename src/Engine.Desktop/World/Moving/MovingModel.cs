using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>A moving model in one frame.</summary>
internal readonly record struct MovingModel(Shape Shape, Matrix4x4 Place, Colour Tint)
{
    /// <summary>It will grow to at least this many times its painted size, so a smaller picture is not worth drawing.</summary>
    public float LeastSize { get; init; }

    public Vector3 Position => Place.Translation;

    /// <summary>How it is turned and scaled, without where it is.</summary>
    public Matrix4x4 Turn => Place with { Translation = Vector3.Zero };

    /// <summary>How much larger than painted it is: across, and upwards.</summary>
    public Vector2 Size => new(new Vector3(Place.M31, Place.M32, Place.M33).Length(), new Vector3(Place.M21, Place.M22, Place.M23).Length());

    /// <summary>Where its front points, in steps of a full turn.</summary>
    public int Heading(int steps) => (int)MathF.Round(MathF.Atan2(Place.M31, Place.M33) / MathF.Tau * steps + steps) % steps;
}

/// <summary>A picture of a model as it is to be placed: stretched around the model's place, with a shadow of some strength.</summary>
internal readonly record struct PlacedCell(ModelCell Cell, Vector2 Stretch, LitModel Light, float Shadow = 1, bool IsSolid = true)
{
    /// <summary>The model lies beside the view, so its picture was not drawn anew: only its shadow is of use.</summary>
    public bool IsOutdated { get; init; }
}
