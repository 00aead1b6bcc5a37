/*
 * Shows large scenes: the HUD, the table's factory, the whole town and a single field. The town
 * and field entries copy a built town under the stage's root, point the camera, and let
 * FieldsSample plant trees in the copy. For the town, the state chooses the building, the camera's
 * view and the trees, and Dress then applies what is special to a few states through the town's
 * LocationView.
 */
using Velmora.Art;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Whole places.</summary>
internal static class Places
{
    [Entry("hud")]
    private static void ShowHud(Stage stage)
    {
        stage.Area.Gain("currency/soft", "+1.2K").At(360, 642);
        stage.Area.Gain("currency/soft", "+860").At(640, 700);
        // The first At places the bubble; the second follows Badge and so applies to what Badge
        // returns, measured from the top right corner.
        stage.Area.Bubble("sign/build").At(196, 1128).Badge("1").At(-12, -10, from: Corner.TopRight);
        stage.ShowHud();
    }

    /// <summary>
    /// Rebuilds the factory from TableScene.Placements, one object for each placement, with its
    /// position, turn about the vertical, scale and use.
    /// </summary>
    [Entry("factory")]
    public static void AddFactory(Stage stage)
    {
        var town = new SceneObject("town", stage.Root);
        town.Add(new Surroundings { Light = stage.Theme.Name });
        foreach (var thing in TableScene.Placements)
        {
            var standing = new SceneObject(thing.Model, town);
            standing.Pose.LocalPosition = thing.Position;
            standing.Pose.LocalAngles = new(0, thing.Yaw, 0);
            standing.Pose.LocalScale = new(thing.Scale);
            // The theme is joined to the model's name after an "@", so a placement has to name its
            // model without one.
            standing.Add(new ModelView { Model = $"{thing.Model}@{stage.Theme.Name}", Use = thing.Use });
        }
        stage.Look(default, 90);
    }

    /// <summary>The factory's town: as a new player first sees it, from above, around a place that the camera can reach, or finished.</summary>
    [Entry("town", "start", "above", "near", "depot", "tanks", "ovens", "warehouse", "workshop", "market", "office", "park gate", "nursery",
        "mill", "orchard", "camp", "south", "north", "east", "west", "finished", "grown", "investor", "tier 1", "tier 3", "tier 6",
        "new year", "valentine", "expert", "givers", "for sale")]
    private static void AddTown(Stage stage)
    {
        // Only "finished" and "grown" start from the finished town. Every other state starts from
        // the factory's town, and changes are made to the copy under the stage.
        var town = SceneObject.Copy(stage.View.State is "finished" or "grown" ? FinishedTown.Build() : FactoryTown.Build(), stage.Root);
        // Each view gives the spot to look at in the town's own east and north, the width to show
        // and the camera's pitch, where 90 looks straight down. "start" and any unlisted state use
        // the last line, which has the same centre as "near" but shows a width of 90 instead of
        // 51.
        var (east, north, width, pitch) = stage.View.State switch
        {
            "above" => (-30, 80, 760, 90f),
            "near" => (-142, -23, 51, 40.6f),
            "depot" => (-90, 30, 90, 40.6f),
            "tanks" => (-85, 60, 51, 40.6f),
            "ovens" => (-72, 150, 90, 40.6f),
            "for sale" => (-85, 148, 70, 40.6f),
            "warehouse" => (-47, 227, 90, 40.6f),
            "workshop" => (-171, 150, 90, 40.6f),
            "market" => (112, 183, 90, 40.6f),
            "office" => (5, 80, 90, 40.6f),
            "park gate" => (0, 5, 60, 40.6f),
            "mill" => (-208, -38, 51, 40.6f),
            "orchard" => (-205, -108, 60, 40.6f),
            "camp" => (-172, 271, 51, 40.6f),
            "nursery" => (-180, 88, 60, 40.6f),
            "investor" or "givers" => (5, 80, 51, 40.6f),
            "new year" or "valentine" => (17, 76, 60, 40.6f),
            "expert" => (-46, 232, 51, 40.6f),
            "tier 1" or "tier 3" or "tier 6" => (-72, 190, 90, 40.6f),
            "south" => (62, -144, 90, 40.6f),
            "north" => (-147, 331, 90, 40.6f),
            "east" => (151, 266, 90, 40.6f),
            "west" => (-236, -79, 90, 40.6f),
            "grown" => (-85, 75, 90, 40.6f),
            "finished" => (-92, 82, 290, 40.6f),
            _ => (-142, -23, 90, 40.6f),
        };
        stage.Look(FactoryTown.ToWorld(east, north), width, pitch);
        if (stage.View.State == "investor") town.Get<LocationView>()!.GetInvestorView().Arrive();
        string[] trees = ["Base_Tree", "Common_Tree", "Rare_Tree_3", "Epic_Tree_3"];
        // The finished town gets all four kinds of tree; the slice leaves only "Base_Tree" for the
        // others.
        FieldsSample.Plant(town, stage.View.State is "finished" or "grown" ? trees : trees[..1], stages: 2);
        if (stage.View.State is "finished" or "grown" or "depot" or "tanks") FieldsSample.Stock(town.Get<LocationView>()!);
        Dress(town.Get<LocationView>()!, stage.View.State);
    }

    /// <summary>One field with all stages of a tree, and the people who pick and water it.</summary>
    [Entry("field", "Base_Tree", "Common_Tree", "Common_Tree_1", "Rare_Tree_1", "Rare_Tree_2", "Rare_Tree_3", "Rare_Tree_4", "Epic_Tree_1",
        "Epic_Tree_2", "Epic_Tree_3", "Rare_Tree_5", "Rare_Tree_6", "Epic_Tree_4")]
    private static void AddField(Stage stage)
    {
        var town = SceneObject.Copy(FactoryTown.Build(), stage.Root);
        // An empty or missing state falls back to "Base_Tree"; any other is passed on as the
        // tree's name.
        var fields = FieldsSample.Plant(town, [stage.View.State is { Length: > 0 } tree ? tree : "Base_Tree"]);
        FieldsSample.Hire(fields, pickers: 6, waterers: 4);
        // The camera is aimed at the first field, so planting has to come first and must yield at
        // least one.
        stage.Look(fields.Fields[0].Pose.Position, 70, 40.6f);
    }

    /// <summary>
    /// The conditions exclude each other, and a state that matches none, null included, leaves the
    /// town as it is.
    /// </summary>
    private static void Dress(LocationView location, string? state)
    {
        if (state is "new year") location.SetEventOrEnvironment(CityEventType.None, CityEnvironmentType.NewYear);
        if (state is "valentine") location.SetEventOrEnvironment(CityEventType.None, CityEnvironmentType.ValentineDay);
        if (state is "expert") location.SetManagerViewActive(PrestigeController.MarketingExpert, true);
        if (state is "givers") ShowGivers(location);
        if (state is "for sale") ShowPrices(location);
        // Matches "tier " followed by exactly one character, which becomes a number by its
        // distance from '0': "tier 3" gives 3. A state such as "tier 10" would not match and would
        // be passed over.
        if (state is ['t', 'i', 'e', 'r', ' ', var tier]) location.SetLocationTier(tier - '0');
    }

    /// <summary>One of them has just been visited; the arrow of a lesson points at the investor's place.</summary>
    private static void ShowGivers(LocationView location)
    {
        // Each of these managers is switched on together with its effect.
        foreach (string giver in (string[])["hard.manager", "module.manager", "card.trees.manager"])
        {
            location.SetManagerViewActive(giver, true);
            location.ManagerEffect(giver).SetActive(true);
        }
        // The town must have an object named "investor" somewhere below it, as the result is used
        // without a check for null.
        location.EnableTutorialArrow(location.Object.FindChildRecursive("investor")!.Pose.Position);
    }

    /// <summary>There is money for the first two, and another has just come with a tier.</summary>
    private static void ShowPrices(LocationView location)
    {
        // An amount of 5000 covers the prices 1200 and 4800 below, but not 26500 or 1.4 million,
        // so both looks of a price are on show. Keep it between the second and third price.
        SoftMoneyButton.OnSoftCurrencyChanged(5000);
        foreach (var (place, cost) in ((string, double)[])[("oven 1", 1200), ("slicer 1", 4800), ("temperer 1", 26500), ("oven 2", 1.4e6)])
        {
            var machine = location.Object.FindChildRecursive(place)!.Get<ManufacturerView>()!;
            // The cost and condition are handed over before the platform is shown, here and for
            // the coming machine below.
            machine.Init(cost, default);
            machine.ShowBuildingPlatform(SiteState.ForSale);
        }
        var coming = location.Object.FindChildRecursive("slicer 2")!.Get<ManufacturerView>()!;
        // This machine has a cost of 0 and a phrase for its condition, where those for sale have a
        // cost and the default phrase.
        coming.Init(0, Phrase.Of("condition.open.pos", 50, MachineTexts.NameOf(ManufacturingType.Slicing, 0)));
        coming.ShowBuildingPlatform(SiteState.Coming);
    }
}
