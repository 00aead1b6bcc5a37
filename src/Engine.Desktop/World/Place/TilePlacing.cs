using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Puts the squares of a tile set together to what is in view.</summary>
internal static class TilePlacing
{
    /// <summary>The quick way, pixel by pixel, for squares that cover all below them.</summary>
    /// <param name="since">Only those that have come after this edition.</param>
    public static void CopyTo(this TileSet tiles, DrawTarget target, PixelBox view, int since = -1)
    {
        foreach (var (place, picture) in tiles.In(view, partial: false, since))
        {
            int x = place.X - view.X, y = place.Y - view.Y, left = Math.Max(0, -x), foot = Math.Max(0, -y);
            int width = Math.Min(place.Width, view.Width - x) - left, height = Math.Min(place.Height, view.Height - y) - foot;
            picture.CopyTo(target, new PixelBox(left, foot, width, height), new PixelBox(x + left, y + foot, width, height), depth: true);
        }
    }

    /// <summary>Stretches squares of any scale to a view of another, over what is there.</summary>
    /// <param name="partial">Also those in which something is missing.</param>
    /// <param name="above">Squares of the view's scale that will lie over these: below them nothing is needed.</param>
    public static void LayOver(
        this TileSet tiles, DrawTarget target, PixelBox view, float scale, PictureBrush brush, bool partial = false, TileSet? above = null)
    {
        float stretch = scale / tiles.Scale;
        var corner = new Vector2(view.X, view.Y);
        foreach (var (place, picture) in tiles.In(Rescale(view, scale, tiles.Scale), partial))
        {
            var covered = Rescale(place, tiles.Scale, scale);
            if (above is not null && (!covered.Meets(view) || above.Covers(covered.Cut(view)))) continue;
            var low = new Vector2(place.X, place.Y) * stretch - corner;
            brush.Lay(picture, target, low, low + new Vector2(place.Width, place.Height) * stretch);
        }
    }

    /// <summary>Counts a part of the picture plane in pixels of another scale; with a reach, some times as much of the plane.</summary>
    public static PixelBox Rescale(PixelBox view, float from, float to, int reach = 1)
    {
        if (from == to && reach == 1) return view;
        float shrink = to / from, width = view.Width * shrink, height = view.Height * shrink;
        return new PixelBox((int)MathF.Floor(view.X * shrink - width * (reach - 1) / 2), (int)MathF.Floor(view.Y * shrink - height * (reach - 1) / 2),
            (int)(width * reach) + 2, (int)(height * reach) + 2);
    }
}
