using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class Area
{
    /// <summary>A card for one thing of a list. Yellow marks the next best buy, grey is locked.</summary>
    public Area Card(Tint tint = Tint.White) => Plate($"card/{tint.Name()}");

    /// <summary>Holds what belongs together on a card.</summary>
    public Area Well() => Plate("well");

    /// <summary>A strip across a list that names what follows.</summary>
    public Area Header(string text, Tint tint = Tint.Blue)
    {
        var header = Plate($"header/{tint.Name()}").AsRow(padding: new Padding(30, 30, 0, 0), align: TextAlign.Middle);
        header.Text($"button/{tint.Name()}", text, 38);
        return header;
    }

    /// <summary>A coloured box for an offer; texts on it are labels.</summary>
    public Area Banner(Tint tint) => Plate($"banner/{tint.Name()}");

    /// <summary>An icon on a small coloured ground.</summary>
    public Area Tile(string icon, float size = 144, Tint tint = Tint.White)
    {
        var tile = Plate($"tile/{tint.Name()}").Sized(size, size);
        tile.Icon(icon, size * .96f).At(0, 0, from: Corner.Middle);
        return tile;
    }
}
