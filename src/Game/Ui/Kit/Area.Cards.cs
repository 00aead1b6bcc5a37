using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class Area
{
    /// <summary>A card for one thing of a list. Yellow marks the next best buy, grey is locked.</summary>
    public Area Card(Tint tint = Tint.White, bool small = false) => Plate($"card/{tint.Name()}{(small ? ".small" : "")}");

    /// <summary>A card as high as the parts that stand side by side on it.</summary>
    public Area CardRow(Tint tint = Tint.White, float gap = Gap.Medium) => Card(tint).AsRow(gap, new Padding(Gap.Medium)).FitHeight();

    /// <summary>A card as high as the parts that stand one below the other on it.</summary>
    public Area CardColumn(Tint tint = Tint.White, float gap = Gap.Small) => Card(tint).AsColumn(gap, new Padding(Gap.Medium)).FitHeight();

    /// <summary>Holds what belongs together on a card.</summary>
    public Area Well() => Plate("well");

    /// <summary>A part of a list: a strip with its name, and cells of one size below.</summary>
    public Area Section(Phrase name, Tint tint, int columns, float width, float height, float gap)
    {
        var section = Column(25);
        section.SectionName(name, tint);
        return section.Grid(columns, width, height, gap);
    }

    /// <summary>The strip above a part of a list.</summary>
    public TextLabel SectionName(Phrase name, Tint tint)
    {
        const float Edge = 110;
        var header = Box("header").Sized(height: 66).Plate($"header/{tint.Name()}").Inset(Edge, 0, Edge);
        return header.Text($"button/{tint.Name()}", name, 38).Inset(30, 0, 30);
    }

    /// <summary>A coloured box for an offer; texts on it are labels.</summary>
    public Area Banner(Tint tint)
    {
        var banner = Plate($"banner/{tint.Name()}");
        banner.Plate("rays/banner").Inset(bottom: 12).Get<Image>()!.Colour = Colour.White.WithAlpha(.2f);
        return banner;
    }

    /// <summary>A low banner without rays.</summary>
    public Area SmallBanner(Tint tint) => Plate($"banner/{tint.Name()}.small");

    /// <summary>A small darker box on a banner.</summary>
    public Area Chip(Tint tint) => Plate($"banner/{tint.Name()}.chip");

    /// <summary>A coloured ground with rays of light, for the picture of what is offered.</summary>
    public Area Showcase(Tint tint = Tint.Blue)
    {
        var ground = Plate($"tile/{tint.Name()}");
        ground.Plate("rays/tile").Inset().Get<Image>()!.Colour = Colour.White.WithAlpha(.5f);
        return ground;
    }

    /// <summary>Gives the card, tile or other plate that this area is another colour.</summary>
    public void Recolour(Tint tint)
    {
        var plate = Get<Image>()!;
        string name = plate.Sprite!.Name;
        plate.Sprite = Theme.Sprite($"{name[..name.LastIndexOf('/')]}/{tint.Name()}");
    }

    /// <summary>Something to collect, such as a manager or a tree.</summary>
    public PortraitCard Portrait(Rarity rarity, string icon, Phrase name, Phrase level, float width = 224, float height = 272)
    {
        const float Edge = PortraitCard.Edge;
        float foot = height * .315f;
        string look = $"rarity/{rarity.Name()}";
        var card = Plate(look).Sized(width, height);
        var ground = card.Plate(look + ".portrait").Inset(Edge, Edge, Edge, foot);
        ground.Object.Add<Mask>();
        var portrait = card.Object.Add(new PortraitCard
        {
            Ground = ground.Get<Image>()!,
            Foot = foot,
            Portrait = ground.Icon(icon, height * .64f).At(0, 6, from: Corner.Middle),
            Name = card.Text(look, name).Across(Edge + 6, 21, Edge + 6, 46, Corner.Bottom),
            Level = card.Sign(look + ".level", "tag", level, TextSize.Small, new Padding(22, 22, 0, 2)).At(0, foot - 22, from: Corner.Bottom),
            Lock = ground.Icon("sign/lock", height * .28f).At(0, 0, from: Corner.Middle),
        });
        portrait.Rarity = rarity;
        return portrait;
    }

    /// <summary>A small thing of a collection.</summary>
    public Cell Cell(Rarity rarity, string icon, Phrase level = default, float size = 172)
    {
        string look = $"rarity/{rarity.Name()}";
        var cell = Box("cell").Sized(size, size);
        var ring = cell.Plate("chosen").Inset(-7, -7, -7, -3);
        ring.Object.SetActive(false);
        cell.Plate(look + ".cell").Inset();
        var shown = cell.Icon(icon, size * .66f).At(0, -4, from: Corner.Middle);
        if (rarity == Rarity.Unknown) TakeColourFrom(shown, .45f);
        return cell.Object.Add(new Cell
        {
            Ring = ring, Icon = shown,
            Level = cell.Sign(look + ".level", "tag", level, 28, new Padding(14, 14, 0, 2)).At(0, -4, from: Corner.Bottom),
        });
    }

    /// <summary>One of several pictures, of which the group lets only one be chosen; that one is golden and larger.</summary>
    public Toggle Choice(string icon, ToggleGroup group)
    {
        var choice = Plate("choice/off");
        choice.Get<Image>()!.TakesHits = true;
        var ground = choice.Box("ground").Inset(12, 12, 12, 21);
        ground.Object.Add<Mask>();
        var shown = ground.Icon(icon, 0).At(0, 6, from: Corner.Top);
        var toggle = choice.Object.Add(new Toggle { Group = group });
        choice.Object.Add(new ChoiceLook { Icon = shown });
        return toggle;
    }

    /// <summary>An icon on a small coloured ground.</summary>
    public Area Tile(string icon, float size = 144, Tint tint = Tint.White)
    {
        var tile = Plate($"tile/{tint.Name()}").Sized(size, size);
        var shown = tile.Icon(icon, size * .96f).At(0, 0, from: Corner.Middle);
        if (tint == Tint.Grey) TakeColourFrom(shown, .6f);
        return tile;
    }

    private static void TakeColourFrom(Image icon, float alpha) => (icon.Material, icon.Colour) = (ButtonLook.Grey, Colour.White.WithAlpha(alpha));
}
