using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class Area
{
    /// <summary>An icon by its name, such as "currency/hard", or a picture of a model by the model's; lines have the colour of headings.</summary>
    public Image Icon(string name, float size)
    {
        var icon = Show(name, Theme.Sprite(name));
        icon.KeepShape = true;
        icon.Rect.Size = new Vector2(size);
        if (icon.IsLine()) icon.Colour = Theme.Text("heading").Colour;
        return icon;
    }

    /// <summary>White light from a point to all corners of the window.</summary>
    public Image Rays(float x, float y, float strength, Corner from = Corner.Middle)
    {
        var rays = Box("light").At(x, y, 0, 0, from).Icon("rays", 0).At(0, 0, from: Corner.Middle);
        rays.Colour = Colour.White.WithAlpha(strength);
        rays.Object.Add<Rays>();
        return rays;
    }

    /// <summary>A picture in a white frame, in its own size.</summary>
    public Area Photo(string picture)
    {
        const float Large = 500;
        var sprite = Theme.Sprite(picture);
        var (plate, edge) = sprite.Size.X < Large ? ("photo", 6) : ("photo/large", 8);
        var photo = Plate(plate).Sized(sprite.Size.X + 2 * edge, sprite.Size.Y + 2 * edge);
        photo.Show(picture, sprite).Inset(edge, edge, edge, edge);
        return photo;
    }

    /// <summary>A picture in a square frame, on whose lower edge it stands: pictures of people end at the chest.</summary>
    public Image Framed(string name, float size, Tint tint = Tint.Blue)
    {
        const float Share = .94f, Margin = .07f; // An icon leaves so much free below it.
        var frame = Showcase(tint).Sized(size, size);
        frame.Object.Add<Mask>();
        return frame.Icon(name, size * Share).At(0, -size * Margin, from: Corner.Bottom);
    }

    /// <summary>An icon that throws a shadow on what lies behind it.</summary>
    public Image RaisedIcon(string name, float size)
    {
        var icon = Icon(name, size);
        icon.Raised = 5;
        return icon;
    }
}
