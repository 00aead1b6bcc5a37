/*
 * Registers the office: the bare room, a staged scene, the modules of each set and the pets.
 * Register walks through Sets and files most modules under three names: alone, ".placed" and
 * "Recipe". The placed form already carries its position in the room, so Scene only has to add
 * such models to Room. RegisterPictures separately adds icons for walls, logos, characters and
 * pets.
 */
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>
/// The player's office: a room open towards the viewer. Each module is registered alone for its card, on a sheet for its recipe, and as
/// "placed" where it stands in the room.
/// </summary>
internal static class OfficeRoom
{
    /// <summary>
    /// Furniture stands here, .01 below the .51 at which the boards are laid, so that no gap shows
    /// under it.
    /// </summary>
    private const double Floor = .5;

    /// <summary>
    /// A set is registered and pictured only if it is listed here. Its Name becomes part of the
    /// model names, so two sets must not share one.
    /// </summary>
    private static readonly OfficeSet[] Sets =
    [
        new DefaultSet(), new CourierSet(), new ArtistSet(), new EngineerSet(), new ActorSet(), new SurvivorSet(), new DjSet(), new MayorSet(),
        new AstronautSet(),
    ];

    private static readonly Paint Wall = new Paint("FFE3B8").Shaded(.92), Panel = "F0889C", DarkWood = "B5673A";

    public static void Register()
    {
        // Scene fetches modules and the dog by name, so those names must be registered by the time
        // it is built.
        Catalogue.Add("office/room", Room);
        Catalogue.Add("stage/office", Scene);
        foreach (var set in Sets) Register(set);
        OfficePets.Register();
    }

    /// <summary>What hangs on a wall or has a face is seen from the front.</summary>
    public static void RegisterPictures()
    {
        foreach (var set in Sets)
        {
            AddPicture($"office/{set.Name}Wall", -35);
            AddPicture($"office/{set.Name}Logo", -35);
            AddPicture($"office/{set.Name}Character", 30);
        }
        foreach (string pet in OfficePets.Names) AddPicture(pet, 5);
    }

    private static void AddPicture(string model, float heading) =>
        IconTable.Add(model, new ModelPicture(model) { Heading = heading, Pitch = 16, Light = "stage/bright" });

    private static void Register(OfficeSet set)
    {
        string name = $"office/{set.Name}";
        // The bed is 2 deep, so at scale 1.15 and z = 6.7 it begins at 5.55, just clear of the
        // room's edge at 5.5.
        Add(name + "Garden", set.Garden, .8, p => new Clay().Add(set.Garden(p), -2.4, 0, 6.7, 0, 1.15));
        // Rug and sofa belong to the placed form only; the card and the recipe show the set's own
        // furniture alone.
        Add(name + "Furniture", set.Furniture, .8,
            p => Rug(set).Add(set.Furniture(p), -1.2, Floor, -2.2, 0, 1.1).Add(Sofa(p, set.Rug.Rim, set.Rug.Middle), 3.1, Floor, -4));
        Add(name + "Wall", set.Wall, 1.1, p => Papered(set.Wallpaper).Add(set.Wall(p), -2.4, 3.1, -4.78, 0, 1.15));
        // A logo is modelled around its middle, so it is lifted by .85 to stand alone, while on
        // the wall 4.1 is the height of its middle.
        Add(name + "Logo", p => new Clay().Add(set.Logo(p), 0, .85, 0), 1.2, p => new Clay().Add(set.Logo(p), 2.6, 4.1, -4.82, 0, 1.15));
        // Cars are modelled facing +x; the turn of -90 points them along +z, towards the viewer.
        Add(name + "Car", set.Car, .95, p => new Clay().Add(set.Car(p), 7.5, 0, .6, -90, 1.25));

        // A character is a Figure and not Clay, so it skips the common Add and gets no ".placed"
        // form; only its recipe needs the whole body as Clay.
        Figure.Add(name + "Character", _ => set.Character);
        AddRecipe(name + "Character", p => new Clay().Add(set.Character.Whole(p), 0, 0, 0, -45), 1.9);
    }

    /// <param name="scale">On the sheet of its recipe.</param>
    private static void Add(string name, Func<Palette, Clay> alone, double scale, Func<Palette, Clay> placed)
    {
        Catalogue.AddOnly("factory", name, alone);
        Catalogue.AddOnly("factory", name + ".placed", placed);
        AddRecipe(name, alone, scale);
    }

    private static void AddRecipe(string name, Func<Palette, Clay> thing, double scale) => Catalogue.AddOnly("factory", name + "Recipe", p =>
    {
        // Both layers start at 0, so the lighter one shows .02 above the darker and leaves a
        // border of .25. The thing is then set at .1, the upper surface; only the thing is scaled,
        // not the sheet.
        var sheet = new Clay().Box(4.2, .08, 3.6, new Paint("4F9BF0").Even, default, .02).Box(3.7, .1, 3.1, new Paint("8CC4FA").Even, default, .02);
        foreach (double side in new[] { -2.15, 2.15 }) sheet.Pipe((side, .26, -1.9), (side, .26, 1.9), .28, p.Cream, 12);
        return new Clay().Add(sheet, 0, 0, 0, 45).Add(thing(p), 0, .1, 0, 15, scale);
    });

    private static Clay Room(Palette p)
    {
        var room = new Clay().Box(11, .45, 11, p.Cream, default, .12);
        // Boards .98 wide are laid 1 apart, which leaves seams of .02 and covers -5 to 5.
        for (int i = 0; i < 10; i++) room.Slab(-4.5 + i, 0, .98, 10, .51, i % 2 > 0 ? "E9B27C" : "DFA46C", 0, .06);
        // Two walls with panelling, the corner at the back.
        foreach (double yaw in new[] { 0, -90 })
            room.Add(new Clay()
                .Box(.4, 5.6, 10.8, Wall, (-5.2, 0, 0), .08)
                .Box(.5, .3, 11, p.Cream, (-5.2, 5.5, 0), .08)
                .Box(.16, 1.3, 10, Panel, (-4.96, 0, 0), .03)
                .Box(.24, .16, 10, p.Cream, (-4.93, 1.26, 0), .03), 0, .45, 0, yaw);
        // Frame, pane and bars each stand out a little further than the one before, and even the
        // frame, at -4.85, lies before the wallpaper's face at -4.96. The windows therefore need
        // no holes in wall or paper.
        foreach (double z in new[] { -2.6, .9 })
            room.Box(.2, 2.5, 2.3, p.Cream, (-4.95, 2.35, z), .06).Box(.26, 2.1, 1.9, p.Glass.Lit("2A6A88"), (-4.95, 2.55, z), .05)
                .Box(.3, .1, 1.9, p.Cream, (-4.93, 3.5, z), .02).Box(.3, 2.1, .1, p.Cream, (-4.93, 2.55, z), .02);
        return room.Add(Shelf(p), -4.3, Floor, 3.5).Add(Plant(p), -4.2, Floor, -.9, 0, 1.2);
    }

    private static Clay Shelf(Palette p)
    {
        Paint[] covers = [p.RoofB, p.RoofA, p.RoofC, p.Slicing];
        var shelf = new Clay().Box(1, 4.2, 2.6, DarkWood, default, .08).Cylinder(.2, .26, .4, p.RoofC, (.05, 4.2, .6), 10)
            .Ball(.34, p.Leaf, (.05, 4.85, .6));
        for (int row = 0; row < 3; row++)
        {
            double y = .3 + row * 1.05;
            // The niche is not hollow: a darker box stands .05 out of the body, and the books
            // stand out further still.
            shelf.Box(.9, .86, 2.3, "8A4A2A", (.1, y, 0), .03);
            for (int k = 0; k < 4; k++)
                shelf.Box(.5, .62 - .08 * ((k + row) % 3), .34, covers[(k + row) % 4], (.42, y, -.8 + k * .42), .04);
        }
        return shelf;
    }

    private static Clay Plant(Palette p) => new Clay().Cylinder(.36, .28, .6, p.Cream, default, 14)
        .Ball(.5, p.Leaf, (0, 1, 0)).Ball(.36, p.LightLeaf, (.2, 1.45, .1)).Ball(.34, p.LightLeaf, (-.26, 1.3, 0));

    /// <summary>
    /// The paper starts at 1.88, just above the panelling's rail, which ends at .45 + 1.26 + .16 =
    /// 1.87. It lies .01 before the walls' inner faces at 5, so it covers them.
    /// </summary>
    private static Clay Papered(Paint paper) => new Clay()
        .Box(10, 4, .06, paper.Shaded(.92), (0, 1.88, -4.99), 0).Box(.06, 4, 10, paper.Shaded(.92), (-4.99, 1.88, 0), 0);

    /// <summary>
    /// Coordinates are those of the room, as the furniture is added onto the rug. The middle starts
    /// at .57, where the rim's .06 ends.
    /// </summary>
    private static Clay Rug(OfficeSet set) => new Clay()
        .Cylinder(2.5, 2.5, .06, set.Rug.Rim.Even, (1.7, .51, 1.9), 30).Cylinder(2.05, 2.05, .03, set.Rug.Middle.Even, (1.7, .57, 1.9), 30);

    private static Clay Sofa(Palette p, Paint cover, Paint cushions)
    {
        var sofa = new Clay().Box(2.9, .7, 1.4, cover, (0, .15, 0), .2)
            .Box(2.9, 1.3, .5, cover, (0, .3, -.65), .2).Box(2.7, .2, 1.2, p.Dark, default, .05);
        foreach (int side in CityKit.Sides)
            sofa.Box(.5, 1, 1.4, cover.Shaded(.7), (side * 1.45, .15, 0), .18)
                .Box(.7, .5, .2, cushions, (side * .7, .85, -.2), .09, (-17, 0, side * -6));
        return sofa;
    }

    /// <summary>
    /// Each word is a set's Name and a slot, so it must match what Register composes. The dog's .57
    /// is the height of the rug's rim.
    /// </summary>
    private static Clay Scene(Palette p) => "MayorFurniture ArtistWall DjLogo ArtistGarden ActorCar".Split(' ')
        .Aggregate(Room(p), (room, module) => room.Add(p.Make($"office/{module}.placed")))
        .Add(p.Make("office/DogPet"), 2.2, .57, 2.2, -43, 1.45);
}
