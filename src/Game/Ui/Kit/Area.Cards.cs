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

    /// <summary>Somebody who can be collected.</summary>
    public PortraitCard Portrait(Rarity rarity, string icon, string name, string level, float width = 224, float height = 272)
    {
        const float Edge = 14;
        float foot = height * .315f;
        string look = $"rarity/{rarity.Name()}";
        var card = Plate(look).Sized(width, height);
        var ground = card.Plate(look + ".portrait").Inset(Edge, Edge, Edge, foot);
        ground.Object.Add<Mask>();
        return card.Object.Add(new PortraitCard
        {
            Portrait = ground.Icon(icon, height * .64f).At(0, 4, from: Corner.Top),
            Name = card.Text(look, name).Across(Edge + 6, 27, Edge + 6, 46, Corner.Bottom),
            Level = card.Sign(look + ".level", "tag", level, 26, new Padding(18, 18, 0, 2)).At(0, foot - 10, from: Corner.Bottom),
        });
    }

    /// <summary>An icon on a small coloured ground.
    public Area Tile(string icon, float size = 144, Tint tint = Tint.White)
    {
        var tile = Plate($"tile/{tint.Name()}").Sized(size, size);
        var shown = tile.Icon(icon, size * .96f).At(0, 0, from: Corner.Middle);
        if (tint == Tint.Grey) (shown.Material, shown.Colour) = (ButtonLook.Grey, Colour.White.WithAlpha(.6f));
        return tile;
    }
}
