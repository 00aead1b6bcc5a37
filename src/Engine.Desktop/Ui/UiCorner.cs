using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>
/// A corner of a piece of the interface. The place counts pixels from the middle of a box, or is a point of the atlas; the shape says
/// how a pixel is coloured.
/// </summary>
internal record struct UiCorner(Vector3 Position, Vector2 Place, Colour Colour, Vector4 Shape, float Cut) : IFlatCorner<UiCorner>
{
    public readonly Vector2 OnWindow => Position.AsVector2();

    public static UiCorner Between(in UiCorner a, in UiCorner b, float share) => a with
    {
        Position = Vector3.Lerp(a.Position, b.Position, share),
        Place = Vector2.Lerp(a.Place, b.Place, share),
        Colour = Colour.Mix(a.Colour, b.Colour, share),
    };
}
