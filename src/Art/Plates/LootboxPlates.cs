/*
 * Registers the plates of the lootbox scene: some shared ones and, for each entry of
 * Rarity.ByName, a card, the ground of its picture and a back. A new rarity gets its three plates
 * without a change here.
 */
using System.Numerics;
using Velmora.Engine;
using static Velmora.Art.Mould;

namespace Velmora.Art;

/// <summary>The hall in which boxes open, and the cards that come out of them.</summary>
internal static class LootboxPlates
{
    public static void Register()
    {
        Add("lootbox/hall", 1080, 1920, new PlateLayer("38167A", "5A25A8"));
        // The second glow keeps 1300 - 2 * 420 = 460 in width and 1500 - 2 * 520 = 460 in height,
        // a round spot in the middle.
        Add("lootbox/light", 1300, 1500,
            Box(Colour.Hex("A648DC", .9f), Round) with { Blur = 420 },
            Box(Colour.Hex("FFA8EE", .9f), Round) with { Left = 420, Right = 420, Upper = 520, Lower = 520, Blur = 300 });
        Add("lootbox/snippet", 22, 14, Box(Gloss, 5));
        Add("lootbox/unseen", 112, 112, Box(Colour.Hex("9C86C8"), 26), Box("3A1A74", 21) with { Inset = 5 });
        Add("lootbox/dot", 28, 28, Box(Gloss, Round));
        foreach (var (name, (tint, top, bottom, _)) in Rarity.ByName)
        {
            Add($"lootbox/card.{name}", 480, 690,
            [
                Box(Colour.Hex("FFF0AA", .75f), 100) with { Inset = -30, Blur = 70 }, Box(Gloss, 84) with { Inset = -10 }, Box(tint.Lip, 74),
                .. Face(tint, 74, 16, 8, .6f), Box("FFFAF0", 52) with { Inset = 28, Lower = 44 },
            ]);
            // Made to fit the card's cream field: 480 - 2 * 28 = 424 wide, with the same radius of
            // 52. Change them together.
            Add($"lootbox/ground.{name}", 424, 406, new PlateLayer(top, bottom) { Radius = 52, SquareBottom = true });
            // Only the frame shows the rarity; the pink inside is the same on every back.
            Add($"lootbox/back.{name}", 340, 450,
            [
                Shadow(20, 30, Colour.Hex("1E053C", .4f), 52), Box(tint.Lip, 52), .. Face(tint, 52, 12, 6, .6f),
                new PlateLayer("FF86A6", "D83A6C") { Inset = 20, Lower = 32, Radius = 36 },
            ]);
        }
    }

    private static void Add(string name, float width, float height, params PlateLayer[] layers) =>
        Sprites.Add(new Sprite(name, new Vector2(width, height), new Plate(layers)));
}
