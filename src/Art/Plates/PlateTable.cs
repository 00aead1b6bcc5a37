/*
 * Builds the plates of the interface as stacks of layers and hands them to Sprites by name.
 * Register is the way in: it walks the tables of dresses, tints and backdrops, then runs the other
 * Add methods, and all of them end in Add, which wraps the layers in a Sprite. Layers come from
 * Mould and from the small builders Button, Plaque, Disc and HudTile. They are listed from back to
 * front, as a rule shadow, lip, face and shine, so their order in a list matters. Table keys
 * become parts of sprite names, so renaming a key renames its sprites.
 */
using System.Numerics;
using Velmora.Engine;
using static Velmora.Art.Mould;

namespace Velmora.Art;

/// <summary>All plates of the interface. What comes in tints has all of them; "white" is its plain look.</summary>
internal static class PlateTable
{
    /// <summary>
    /// Strings turn into a Colour by themselves; Colour.Hex is used where an alpha is wanted too.
    /// </summary>
    private static readonly Colour Plum = "6B3A63", Rim = Colour.White;
    /// <summary>
    /// Shared by AddWindows and AddCards, so that the white cards of a dress keep the corners of
    /// the other cards.
    /// </summary>
    private static readonly (string Suffix, float Radius)[] CardSizes = [("", 34), (".small", 28)];

    /// <summary>
    /// A new entry in Dress.ByTheme, Tint.ByName, Backdrop.ByName or Rarity.ByName gets its plates
    /// without a change here. AddCards and AddSigns keep tint lists of their own: a tint missing
    /// there has buttons, but no card, tile or sticker.
    /// </summary>
    public static void Register()
    {
        foreach (var (theme, dress) in Dress.ByTheme) AddWindows(theme, dress);
        foreach (var (name, tint) in Tint.ByName) AddButtons(name, tint);
        foreach (var (name, backdrop) in Backdrop.ByName) Add($"stage/{name}.ground", 916, 470, new PlateLayer(backdrop.Top, backdrop.Bottom));
        AddCards();
        AddSteps();
        AddSigns();
        AddControls();
        AddRarities();
        AddHud();
        AddLessons();
        AddLoading();
    }

    /// <summary>
    /// Draws what changes with the dress. Its names for tag/white and plaque/white fill the gap
    /// that AddSigns leaves when it skips white.
    /// </summary>
    private static void AddWindows(string theme, Dress dress)
    {
        // The theme's suffix goes on last, after any size: a small white card is
        // "card/white.small" and then the suffix. Whoever asks for a sprite must keep that order.
        void AddOwn(string name, float width, float height, params PlateLayer[] layers) =>
            Add(name + Palettes.SuffixOf(theme), width, height, layers);

        var (frame, ribbon, content) = (dress.Frame, dress.Ribbon, dress.Content);
        // Face has no parameter for Rim, so Select sets it on both of its layers, the face and its
        // shine. The face stops 14 above the lower edge, and there the lip box behind it shows.
        AddOwn("window/frame", 1036, 1680,
            [
                Shadow(26, 50, Colour.Hex("280A2C", .45f), 64, 70), Box(frame.Lip, 64) with { Rim = 100 },
                .. Face(frame, 64, 14, 6).Select(layer => layer with { Rim = 240 }),
            ]);
        // The tinted box reaches 5 beyond the plate, and its radius is 46 + 5 = 51, so its corners
        // run parallel to those of the content.
        AddOwn("window/content", 992, 1568,
            Box(Colour.Hex("A02450", .28f), 51) with { Inset = -5, Rim = 60 },
            Box(content, 46), Edge(Box(content, 46), 6, Colour.Hex("BE783C", .16f)));
        AddOwn("window/lower", 916, 100, Box(content, 46) with { SquareBottom = true });
        AddOwn("window/page", 992, 1438, Box(content, 46) with { SquareTop = true });
        // Two layers that meet: the fade leaves out the lower 126 of 196 and so covers the upper
        // 70, just where the solid box begins. A new height has to change one of the two numbers
        // as well.
        AddOwn("window/foot", 992, 196,
            new PlateLayer(content.WithAlpha(0), content) { Lower = 126 }, Box(content, 46) with { Upper = 70, SquareTop = true });
        // The same fade as in the foot, 70 high, without the solid part.
        AddOwn("window/fade", 992, 70, new PlateLayer(content.WithAlpha(0), content));
        var dark = dress.Dark;
        AddOwn("step/ahead", 84, 84, Disc(dark));
        AddOwn("step/rail", 28, 100, new PlateLayer(dark));
        AddOwn("plaque/white", 150, 52, Plaque(dark));
        AddOwn("tag/white", 150, 48, Box(dark, Round));
        // The home dress gets no card/white or well here; AddCards registers those names with
        // fixed colours.
        if (!dress.IsHome)
        {
            var lip = Colour.Mix(frame.Bottom, Gloss, .6f);
            foreach (var (size, radius) in CardSizes)
                AddOwn($"card/white{size}", 940, 174, Shadow(14, 16, frame.Lip.WithAlpha(.12f), radius, 50),
                    Box(lip, radius).Down(8), Box(Gloss, radius));
            var well = Box(Colour.Mix(frame.Top, content, .75f), 26);
            AddOwn("well", 300, 100, well, Edge(well, 5, frame.Lip.WithAlpha(.12f)));
        }
        // The face lies 4 inside the lip box, hence its radius of 38 - 4 = 34.
        AddOwn("window/ribbon", 520, 122, [Shadow(10, 14, Colour.Hex("4A1432", .3f), 38), Box(ribbon.Lip, 38), .. Face(ribbon, 34, 15, 6, .6f, 4)]);
        // The shine is a copy of its layer, so it must be given the square bottom too, or it would
        // not follow the same shape.
        AddOwn("tab/on", 300, 122, Box(content, 32) with { SquareBottom = true }, Shine(Box(content, 32) with { SquareBottom = true }, 6, 1));
        // Face reads only Top and Bottom of a tint; Lip and Outline are passed on just to fill the
        // record.
        var paler = new Tint(Colour.Mix(frame.Top, Gloss, .55f), Colour.Mix(frame.Bottom, Gloss, .45f), frame.Lip, frame.Outline);
        // With a lip of 0 the face reaches down to the lower edge.
        AddOwn("tab/off", 300, 104, [.. Face(paler, 32, 0).Select(layer => layer with { SquareBottom = true })]);
    }

    /// <summary>
    /// One tint gives eleven plates: three button sizes, each at rest and pressed, a header, three
    /// banners and a bar.
    /// </summary>
    private static void AddButtons(string tint, Tint colours)
    {
        foreach (var (size, height, radius, lip) in new[] { ("", 108, 36, 13), (".small", 84, 30, 11), (".large", 132, 44, 13) })
        {
            Add($"button/{tint}{size}", 200, height, Button(colours, radius, lip, Shadow(10, 14, Colour.Hex("4A214A", .26f), radius)));
            // A pressed button has a lip of 6 instead of 13 or 11 and a closer shadow, so it seems
            // pushed in. Layers 0 and 1, the shadow and the lip, keep their colours; from index 2
            // on, the face and what lies on it are darkened. This counts on the order in which
            // Button returns its layers.
            Add($"button/{tint}{size}.down", 200, height,
                [.. Button(colours, radius, 6, Shadow(3, 6, Colour.Hex("4A214A", .3f), radius)).Select((layer, i) => i < 2 ? layer : Darker(layer))]);
        }
        // Here the lip is a box moved down by 6 behind a face without a lip of its own, so the
        // face keeps the full 66.
        Add($"header/{tint}", 720, 66, [Box(colours.Lip, 33).Down(6), .. Face(colours, 33, 0)]);
        // Large and small banners stand on the outline colour, which is darker than the lip used
        // for buttons.
        Add($"banner/{tint}", 720, 352, [Shadow(10, 16, Colour.Hex("5A285A", .25f), 44, 60), Box(colours.Outline, 44), .. Face(colours, 44, 12)]);
        Add($"banner/{tint}.small", 720, 126, [Box(colours.Outline, 32), .. Face(colours, 32, 10)]);
        Add($"banner/{tint}.chip", 112, 116, Box(colours.Outline.WithAlpha(.42f), 28));
        Add($"bar/{tint}", 300, 36, Face(colours, Round, 0));
    }

    /// <summary>A glossy strip lies over the upper part of the face.</summary>
    private static PlateLayer[] Button(Tint tint, float radius, float lip, PlateLayer shadow)
    {
        // The inset of 4 is taken off the radius as well, 36 to 32 for the plain size, which
        // leaves an even border of lip colour.
        var face = Face(tint, radius - 4, lip, inset: 4);
        var strip = new PlateLayer(Gloss.WithAlpha(.36f), Gloss.WithAlpha(.08f))
        {
            Left = 14, Right = 14, Upper = 13, Lower = lip - 9, HeightShare = .38f, Radius = 22,
        };
        // AddButtons counts on the shadow and the lip box being the first two. The faint dark line
        // is cut from face[0], the face itself, as face[1] is already its shine; -4 puts it along
        // the lower edge.
        return [shadow, Box(tint.Lip, radius), .. face, Edge(face[0], -4, Colour.Hex("000000", .05f)), strip];
    }

    /// <summary>
    /// Makes a copy and tints both ends of the gradient with the same light grey, so the layer it
    /// was given stays as it was.
    /// </summary>
    private static PlateLayer Darker(PlateLayer layer)
    {
        var shade = new Colour(237, 237, 237);
        return layer with { Top = layer.Top * shade, Bottom = layer.Bottom * shade };
    }

    /// <summary>
    /// The plates for lists and pictures. Their tints are softer than those in Tint and are written
    /// out here.
    /// </summary>
    private static void AddCards()
    {
        // Each row holds the tint's name, the card's gradient, the colour of its lip, and the
        // gradient of the tile that goes with it.
        foreach (var (tint, card, lip, tile) in new (string, (Colour, Colour), Colour, (Colour, Colour))[]
                 {
                     ("white", ("FFFFFF", "FFFFFF"), "F0CE9C", ("FFE7C0", "FFD08F")),
                     ("yellow", ("FFF3C4", "FFE08A"), "E9A836", ("FFEBA6", "FFC44D")),
                     ("grey", ("F3E6DA", "F3E6DA"), "DCC5B2", ("E6DAD3", "D3C3BB")),
                     ("green", ("EAF8D2", "D4EFB0"), "A9D078", ("DFF6C4", "A8DF7C")),
                     ("blue", ("E2F5FF", "BCE5FF"), "7FBFE8", ("D7F0FF", "9FD6FF")),
                     ("violet", ("E9DDF6", "D5C2EA"), "B69CD2", ("D8B8FF", "A97BF2")),
                     ("pink", ("FFEAF0", "FFD0DD"), "F09DB5", ("FFD9E4", "FFA3BE")),
                     ("teal", ("E0F8F3", "B9EDE4"), "7CCFC2", ("C4F5EC", "83E0D1")),
                     ("red", ("FFE8E0", "FFCFC2"), "EFA08E", ("FFD6CA", "FFA794")),
                 })
        {
            foreach (var (size, radius) in CardSizes)
            {
                // Grey cards keep the shadow layer, but at alpha 0, so they look flat while the
                // stack has the same layers for each tint.
                var shadow = Shadow(14, 16, Colour.Hex("783C28", tint == "grey" ? 0 : .12f), radius, 50);
                // The lip is the same box 8 lower, so it peeks out below a face that fills the
                // whole 174.
                Add($"card/{tint}{size}", 940, 174, shadow, Box(lip, radius).Down(8), new PlateLayer(card.Item1, card.Item2) { Radius = radius });
            }
            var face = new PlateLayer(tile.Item1, tile.Item2) { Radius = 30 };
            Add($"tile/{tint}", 144, 144, face, Shine(face, 5, .7f), Edge(face, -6, Colour.Hex("A05A1E", .14f)));
        }
        // The lower 21 is the inset of 12 plus the frame's lip of 9, so the ground keeps its
        // distance from the face and not from the lip. Change them together.
        foreach (var (state, frame, ground) in new (string, Tint, Colour)[] { ("on", Tint.Yellow, "FFF6D8"), ("off", Tint.White, "FBE5C2") })
            Add($"choice/{state}", 138, 138, [Box(frame.Lip, 38), .. Face(frame, 38, 9, 5, .6f), Box(ground, 28) with { Inset = 12, Lower = 21 }]);
        foreach (var (tint, top, bottom, lip) in new (string, Colour, Colour, Colour)[]
        {
            ("white", "FFFFFF", "FFF6E4", "F0CE9C"), ("yellow", "FFF6D2", "FFE39A", "E9A836"),
        })
            Add($"card/{tint}.tall", 940, 640, Shadow(14, 16, Colour.Hex("783C28", .12f), 34, 50),
                Box(lip, 34).Down(8), new PlateLayer(top, bottom) { Radius = 34 });
        // The colour of "well" without the dark line along its upper edge.
        Add("well/flat", 300, 100, Box("FBE5C2", 26));
        var unknown = new PlateLayer("B79AD9", "9B7FC0") { Radius = 30 };
        Add("tile/unknown", 150, 142, unknown, Shine(unknown, 5, .7f), Edge(unknown, -6, Colour.Hex("A05A1E", .14f)));
        foreach (var (name, colour) in new (string, Colour)[] { ("well", "FBE5C2"), ("well/light", "FFF8E6") })
            Add(name, 300, 100, Box(colour, 26), Edge(Box(colour, 26), 5, Colour.Hex("B46E32", .16f)));
        // Streets until the picture is there.
        Add("photo", 236, 160, Box(Rim, 26), Box("CBB9D0", 20) with { Inset = 7 });
        Add("photo/large", 896, 330, Box("E9A836", 32).Down(6), Box(Rim, 32), Box("CBB9D0", 24) with { Inset = 9 });
        // Only the lower corners are round, with the 24 of the inner box of photo/large, and the
        // colour grows from clear to .6 downwards.
        Add("photo/shade", 880, 130, new PlateLayer(Colour.Hex("4A1E4A", 0), Colour.Hex("4A1E4A", .6f)) { Radius = 24, SquareTop = true });
        Add("photo/unknown", 238, 188, Box("9B7FC0", 22));
        Add("link", 300, 62, Box("9AD3FA", 3) with { Upper = 55 });
    }

    /// <summary>Small things that say something: badges, stickers, timers, hints.</summary>
    private static void AddSigns()
    {
        // Each row holds the tint's name, the sticker's gradient, and the one flat colour for its
        // tag and plaque.
        foreach (var (tint, top, bottom, tag) in new (string, Colour, Colour, Colour)[]
                 {
                     ("white", "FFFFFF", "FFECCB", Plum), ("red", "FF7A5C", "E9362F", "E9362F"), ("green", "8FE04C", "43B222", "2F8A1B"),
                     ("violet", "BE92FF", "8450EA", "4B2792"), ("blue", "6CCBFF", "2593E8", "176DB8"), ("yellow", "FFD34F", "FFA41C", "C97A0A"),
                     ("pink", "FF8FAC", "E8446F", "9E254E"), ("teal", "6FE3CD", "1FB0A0", "0E7169"), ("grey", "D5C8CF", "B4A5AF", "7F7080"),
                 })
        {
            // The white box shows as a border of 4, and the inner radius is smaller by the same 4:
            // 16 gives 12, and 23 gives 19.
            foreach (var (size, height, radius) in new[] { ("", 50, 16), (".large", 70, 23) })
                Add($"sticker/{tint}{size}", 90, height,
                    Shadow(4, 6, Colour.Hex("3C103C", .3f), radius), Box(Rim, radius),
                    new PlateLayer(top, bottom) { Inset = 4, Radius = radius - 4 });
            // This has to stay below the stickers, since white does have a sticker. Its tag and
            // plaque come from AddWindows, in the dark colour of each dress.
            if (tint == "white") continue; // those wear the colours of their place
            Add($"tag/{tint}", 150, 48, Box(tag, Round));
            Add($"plaque/{tint}", 150, 52, Plaque(tag));
        }
        Add("info", 56, 56, Shadow(4, 6, Colour.Hex("3C103C", .3f), Round),
            Box(Rim, Round), new PlateLayer("6CCBFF", "2593E8") { Inset = 5, Radius = Round });
        Add("strike", 100, 5, Box(Tint.Red.Outline, Round));
        Add("badge", 52, 52, Shadow(4, 6, Colour.Hex("3C103C", .35f), Round),
            Box(Rim, Round), new PlateLayer("FF7A5C", "E9362F") { Inset = 5, Radius = Round });
        Add("toast", 484, 104, Shadow(10, 18, Colour.Hex("321036", .35f), Round), Box(Colour.Hex("4A1E4A"), Round));
        Add("tooltip", 500, 118, Shadow(10, 20, Colour.Hex("3C103C", .3f), 30), Box(Colour.White, 30));
    }

    /// <summary>
    /// Used both for the fixed tints and for each dress, so a change of the border shows in both.
    /// </summary>
    private static PlateLayer[] Plaque(Colour colour) => [Box(Rim, Round), Box(colour, Round) with { Inset = 4.5f }];

    /// <summary>What ladders are made of.</summary>
    private static void AddSteps()
    {
        Add("step/done", 84, 84, Disc(Tint.Green.Lip));
        // [1..] drops the shadow of the disc, and a yellow ring reaching 7 beyond the plate takes
        // its place: 98 across instead of 84. This relies on Disc putting its shadow first.
        Add("step/current", 84, 84, [Box("FFC02E", Round) with { Inset = -7 }, .. Disc(Tint.Green.Lip)[1..]]);
        Add("step/way", 28, 100, new PlateLayer("6BD138") { Left = 5, Right = 5 });
        // Both layers reach beyond the 200 of the plate, by 18 and by 8, so they show around
        // whatever of that size lies on top.
        Add("glow", 200, 200, Box("FFD34F", 52) with { Inset = -18, Blur = 24, Rim = 70 }, Box(Rim, 42) with { Inset = -8, Rim = 44 });
    }

    /// <summary>
    /// The shadow must stay first, as AddSteps cuts it off for the current step. An inset of 6
    /// leaves a white ring around the colour.
    /// </summary>
    private static PlateLayer[] Disc(Colour colour) =>
        [Shadow(5, 8, Colour.Hex("3C103C", .25f), Round), Box(Rim, Round), Box(colour, Round) with { Inset = 6 }];

    private static void AddControls()
    {
        // The red lip and its face both keep 8 from the edge, which leaves the white disc visible
        // as a ring.
        Add("window/close", 104, 104,
            [
                Shadow(8, 12, Colour.Hex("3C103C", .35f), Round), Box(Rim, Round), Box(Tint.Red.Lip, Round) with { Inset = 8 },
                .. Face(Tint.Red, Round, 15, 5, .45f, 8),
            ]);
        Add("ribbon/shadow", 106, 50, Box(Colour.Hex("4A1432", .28f), 14) with { Blur = 6 });
        Add("window/dim", 1080, 1920, new PlateLayer(Colour.Hex("3A163E", .66f)));
        foreach (var (state, top, bottom, rim) in new (string, Colour, Colour, Colour)[]
        {
            ("on", "7FD63D", "55C42B", Tint.Green.Lip), ("off", "C6B9C2", "D6CBD2", Tint.Grey.Lip),
        })
        {
            // The edge is made from the bed, so it takes over its inset and radius and stays
            // inside the coloured rim.
            var bed = new PlateLayer(top, bottom) { Inset = 5, Radius = Round };
            Add($"switch/{state}", 156, 76, Box(rim, Round), bed, Edge(bed, 5, Colour.Hex("000000", .12f)));
        }
        // Of one colour everywhere: in that of its window an empty one would look full.
        Add("bar/track", 300, 48, Box(Plum, Round), Edge(Box(Plum, Round), 4, Colour.Hex("000000", .22f)));
        Add("knob", 72, 74, Box(Tint.White.Lip, Round), new PlateLayer(Tint.White.Top, Tint.White.Bottom) { Lower = 6, Radius = Round });
        Add("knob/free", 66, 70, Shadow(5, 8, Colour.Hex("3C103C", .3f), Round), Box(Tint.White.Lip, Round),
            new PlateLayer(Tint.White.Top, Tint.White.Bottom) { Lower = 7, Radius = Round });
        // A border of 6: the outer radius of 34 less 6 is the 28 of the white field, and the line
        // along its top repeats that inset.
        Add("input", 480, 108, Box("E9C08A", 34), Box(Colour.White, 28) with { Inset = 6 },
            Edge(Box(Colour.White, 28) with { Inset = 6 }, 6, Colour.Hex("B46E32", .1f)));
    }

    private static void AddRarities()
    {
        // The fourth value, the colour of the name, is dropped, as no plate here is drawn in it.
        foreach (var (name, (tint, top, bottom, _)) in Rarity.ByName)
        {
            // The lower 23 is the inset of 13 plus the lip of 10.
            Add($"rarity/{name}", 224, 272, [Shadow(8, 12, Colour.Hex("5A283C", .25f), 36), Box(tint.Lip, 36), .. Face(tint, 36, 10, 5, .6f),
                Box("FFFAF0", 26) with { Inset = 13, Lower = 23 }]);
            // As wide as the pale ground of the card, 224 less 13 on either side, and with its
            // radius of 26, so the upper corners match.
            Add($"rarity/{name}.portrait", 198, 186, new PlateLayer(top, bottom) { Radius = 26, SquareBottom = true });
            // Built like the card: 10 plus the lip of 8 is 18 below, and the radius of 32 less 10
            // is 22.
            Add($"rarity/{name}.cell", 160, 160, [Shadow(6, 9, Colour.Hex("5A283C", .2f), 32), Box(tint.Lip, 32), .. Face(tint, 32, 8, 4, .6f),
                new PlateLayer(top, bottom) { Inset = 10, Lower = 18, Radius = 22 }]);
            Add($"rarity/{name}.prize", 192, 210, [Shadow(6, 9, Colour.Hex("5A283C", .2f), 36), Box(tint.Lip, 36), .. Face(tint, 36, 8, 4, .6f)]);
            Add($"rarity/{name}.ground", 172, 132, new PlateLayer(top, bottom) { Radius = 27 });
            Add($"rarity/{name}.level", 80, 44, Box(Rim, Round), Box(tint.Lip, Round) with { Inset = 4 });
        }
        // A green ring of 8, with 39 - 8 = 31 inside.
        Add("chosen", 174, 170, Box(Tint.Green.Bottom, 39), Box(Gloss, 31) with { Inset = 8 });
    }

    private static void AddHud()
    {
        Add("hud/tile", 136, 136, HudTile(40, 12, "FFFFFF", "FFE6BE"));
        Add("hud/tile.small", 122, 124, HudTile(40, 10, "FFFFFF", "FFE6BE"));
        Add("hud/tile.chosen", 122, 124, HudTile(40, 10, Tint.Yellow.Top, Tint.Yellow.Bottom));
        Add("hud/dock", 184, 184, HudTile(50, 12, "FFFFFF", "FFE6BE"));
        Add("hud/dock.yellow", 200, 214, HudTile(50, 12, Tint.Yellow.Top, Tint.Yellow.Bottom));
        Add("hud/button", 92, 92, HudTile(32, 9, "FFFFFF", "FFE6BE"));
        Add("hud/card", 600, 124, HudTile(44, 10, "FFF5E1", "FFF5E1"));
        Add("hud/tag", 84, 50, Box(Rim, Round), Box(Plum, Round) with { Inset = 4 });
        Add("hud/bubble", 118, 118, Shadow(9, 8, Colour.Hex("321036", .3f), Round) with { Left = 2, Right = 2 },
            Box(Rim, Round) with { Inset = 2 }, Box("FFE1A8", Round) with { Inset = 12 });
        Add("hud/shade", 1080, 230, new PlateLayer(Colour.Hex("4A1E4A", .42f), Colour.Hex("4A1E4A", 0)));
        // The face is 100 by 100 but sits 4 above the middle. The edge colour behind it starts at
        // 11, so it shows 1 above the face and 9 below, like a lip.
        foreach (var (tint, face, edge) in new (string, Colour, Colour)[]
                 {
                     ("violet", "B58BFF", Tint.Violet.Lip), ("green", "A5EA57", Tint.Green.Lip),
                     ("pink", "FF9DB6", Tint.Pink.Lip), ("yellow", "FFE06E", Tint.Yellow.Lip),
                 })
            Add($"hud/booster.{tint}", 132, 132, Shadow(8, 8, Colour.Hex("321036", .3f), Round),
                Box(Rim, Round) with { Inset = 2 }, Box(edge, Round) with { Inset = 11 },
                Box(face, Round) with { Left = 16, Right = 16, Upper = 12, Lower = 20 });
        var pill = Box(Colour.Hex("4A1E4A", .9f), Round);
        Add("hud/pill", 372, 76, Shadow(5, 10, Colour.Hex("321036", .25f), Round), pill, Edge(pill, 4, Colour.Hex("000000", .25f)));
        // Two bars make the plus, 32 by 10 and 10 by 32. Both have their middle at 29 and not at
        // 32, because the lip of 7 takes room below the face.
        Add("hud/plus", 64, 64, [Box(Tint.Green.Lip, 24), .. Face(Tint.Green, 24, 7, 4),
            Box(Rim, 5) with { Left = 16, Right = 16, Upper = 24, Lower = 30 }, Box(Rim, 5) with { Left = 27, Right = 27, Upper = 13, Lower = 19 }]);
    }

    /// <summary>The sky behind the island, and what lies below it.</summary>
    private static void AddLessons()
    {
        Add("lesson/bubble", 964, 310, Shadow(18, 36, Colour.Hex("280A2C", .4f), 60, rim: 100), Box(Colour.White, 60));
        // Both layers spread beyond the plate, by 44 and by 14, so the ring surrounds what it
        // points at.
        Add("lesson/ring", 200, 200, Box(Colour.Hex("FFE682", .8f), 90) with { Inset = -44, Blur = 60 }, Box("FFE06E", 56) with { Inset = -14 });
        Add("lesson/dot.said", 28, 28, Box("FFD23F", Round));
        Add("lesson/dot", 28, 28, Box("E4DADF", Round));
    }

    private static void AddLoading()
    {
        // The first gradient fills the screen; the next two take .62 and .46 of its height, about
        // 1190 and 883, and cover one another in that order.
        Add("loading/sky", 1080, 1920, new PlateLayer("DCFFFF", "FFD9E4"), new PlateLayer("00D4FF", "F2E7EE") { HeightShare = .62f },
            new PlateLayer("5FBDF7", "B3E2F2") { HeightShare = .46f });
        // It starts as a clear version of the sky's lowest colour and ends in the first colour of
        // the ground, so neither seam shows.
        Add("loading/mist", 1080, 160, new PlateLayer(Colour.Hex("FFD9E4", 0), "F0507F"));
        Add("loading/ground", 1080, 780, new PlateLayer("F0507F", "B52F5C"));
        // The loading screen takes its ribbon from this one dress, so the key "factory" has to
        // stay in Dress.ByTheme.
        var ribbon = Dress.ByTheme["factory"].Ribbon;
        Add("loading/slogan", 500, 76, [Shadow(8, 12, Colour.Hex("3C103C", .25f), 34), Box(ribbon.Lip, 34), .. Face(ribbon, 30, 11, 5, .6f, 4)]);
        Add("loading/track", 940, 84, Shadow(16, 20, Colour.Hex("3C0A32", .4f), Round), Box(Rim, Round) with { Inset = -8 }, Box("5B1F4C", Round));
    }

    /// <summary>
    /// Three boxes over a shadow: the brown one shows below as the lip, the white one as a rim of 5
    /// around the face. For a radius of 40 and a lip of 12 the face gets a radius of 35 and ends 17
    /// above the lower edge.
    /// </summary>
    private static PlateLayer[] HudTile(float radius, float lip, Colour top, Colour bottom) =>
    [
        Shadow(10, 16, Colour.Hex("321036", .32f), radius), Box("CF9460", radius), Box(Rim, radius) with { Lower = lip },
        new PlateLayer(top, bottom) { Inset = 5, Lower = lip + 5, Radius = radius - 5 },
    ];

    /// <summary>
    /// The one place where sprites are made; names and layers go on as they come, with no check for
    /// a name used twice.
    /// </summary>
    public static void Add(string name, float width, float height, params PlateLayer[] layers) =>
        Sprites.Add(new Sprite(name, new Vector2(width, height), new Plate(layers)));
}
