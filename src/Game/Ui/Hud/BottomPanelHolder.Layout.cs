/*
 * Lays out the lower HUD as two panels in the same area, one for the default location and one for
 * the park, each with a dock of five places and a row over it. Build makes both, and the helpers
 * below it create the tiles and hand each one with its button to Add. Tiles that depend on
 * progress start hidden. Initialize uses _tasks, so Build has to run first.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class BottomPanelHolder
{
    /// <summary>From one row of small tiles to the next.</summary>
    private const float Storey = 156;

    /// <summary>Where the five tiles of a dock begin; the one in the middle is larger.</summary>
    private static readonly float[] Places = [36, 238, 440, 658, 860];

    public override void Build(Area area)
    {
        // It belongs to the town, so all of the HUD lies over it.
        Keep(area.Add<PointerButton>());
        _defaultLocationPanel = area.Box("panel").Inset();
        AddUpperRow(_defaultLocationPanel.Box("row").Inset());
        AddDock(DockOf(_defaultLocationPanel));
        _parkPanel = area.Box("park panel").Inset();
        AddParkDock(DockOf(_parkPanel));
        AddUpperParkRow(_parkPanel.Box("row").Inset());
    }

    /// <summary>
    /// Both docks get the same strip at the bottom, so a place number means the same spot in either
    /// panel.
    /// </summary>
    private static Area DockOf(Area panel) => panel.Box("dock").At(0, 0, Width, Row, Corner.Bottom);

    private void AddUpperRow(Area row)
    {
        // The tasks reach from 36 to 636, which leaves 18 before the first small tile at 654; the
        // small tiles then follow in steps of 134. A wider tasks view would run into them while
        // the row stands over the dock.
        _tasks = OverDock(row.Add<TasksWindowView>().Sized(600, 124), 36).Hidden();
        var workshop = OverDock(row.SmallTile("workshop/hall"), 654);
        Add(workshop, ActivateWarehousePanelButton.On<ActivateWorkshopButton>(workshop, "head.workshop", "about.workshop.hud", isSmall: true))
            .SetVisible(false);
        workshop.Hint("about.workshop.hud", name: "head.workshop");
        var office = OverDock(row.SmallTile("office/house", iconSize: 124, top: -26), 788);
        AddLocked<ActivatePlayerOfficeInventory>(office, "head.office", "about.office.hud");
        AddLocked<GoToParkButton>(OverDock(row.SmallTile("menu/park", iconSize: 104, top: 0), 922), "park.hud", "about.park.hud");
        // The park button has the same 922 across, so the campaign tile gets a foot one storey
        // higher here than in the park.
        AddCampaign<ActivateFactoryAdCampaignPanelButton>(row, foot: Dock + Storey);
    }

    private void AddDock(Area panel)
    {
        Add<ActivateShopWindowButton>(Place(panel.DockTile("menu/shop", "shop.hud", iconSize: 148), 0).Hint("about.shop.hud"));
        var managers = Place(panel.DockTile("menu/managers", "managers.hud", iconSize: 164, top: -18), 1);
        Add<ActivateManagersWindowButton>(managers.Hint("about.managers.hud"));
        // Chosen once, while the dock is built, from the city of the theme; a later change of city
        // does not reach this icon by itself.
        string vehicle = panel.Theme.City == CityEventType.None ? "transport/loader.full" : "transport/truck.full";
        var production = Place(panel.DockTile(vehicle, "production.hud", main: true, iconSize: 176, top: -18), 2);
        Add<ActivateProductionWindowButton>(production.Hint("about.production.hud"));
        var warehouse = Place(panel.DockTile("warehouse/hall", "warehouse.hud", iconSize: 158), 3).Hint("about.warehouse.hud");
        Add(warehouse, ActivateWarehousePanelButton.On<ActivateWarehousePanelButton>(warehouse, "warehouse.hud", "about.warehouse.hud"));
        var prestige = Place(panel.DockTile("menu/prestige", "prestige.hud"), 4).Hint("about.prestige.hud");
        Add(prestige, new ActivatePrestigeWindowButton
        {
            AttentionSticker = prestige.Face.Sticker("", Tint.Green).At(-12, -20, from: Corner.TopRight),
        });

        // The city of an event has no tiers, and the factory no dice.
        var dice = Place(panel.DockTile("event/dice", "dice.hud", iconSize: 142, top: -12), 4);
        // Shares place 4 with prestige, so it starts hidden; with both visible, one would cover
        // the other.
        Add<ActivateDiceGameButton>(dice.Hint("about.dice.hud")).SetVisible(false);
    }

    private void AddUpperParkRow(Area row)
    {
        // By the measure of BesideDock, 860 of room takes a screen 2852 wide: (2852 - 1080) / 2 -
        // 26 = 860. On a narrower one the view stays over the dock.
        OverDock(row.Add<ParkAccumulatorView>().Sized(1008, ParkAccumulatorView.Height), 36, needed: 860).Hidden();
        AddCampaign<ActivateParkAdCampaignPanelButton>(row, foot: Dock);
    }

    private void AddParkDock(Area panel)
    {
        // Tiles are not made in the order of their places; the number given to Place alone decides
        // where each one stands.
        var managers = Place(panel.DockTile("person/farmer.woman", "managers.hud", iconSize: 164, top: -18), 1);
        var posts = Place(panel.DockTile("park/ice_cream_bar", "tradeposts.hud", main: true, iconSize: 176, top: -18), 2);
        var fountain = Place(panel.DockTile("park/decoration.0", "head.fountain.park", iconSize: 164, top: -14), 3);
        Add<ActivateParkShopWindowButton>(Place(panel.DockTile("menu/shop", "shop.hud", iconSize: 148), 0).Hint("about.shop.hud"));
        Add<ActivateParkManagersWindowButton>(managers.Hint("about.managers.park.hud"));
        Add<ActivateTradePostsWindowButton>(posts.Hint("about.posts.hud"));
        Add(fountain.Hint("joy.fountain.park"), new ActivateDecorationsWindowButton());
        Add(Place(panel.DockTile("production/oven", "factory.hud"), 4).Hint("about.home.hud"), new GoHomeButton());
    }

    /// <summary>Over the last place of the row.</summary>
    private void AddCampaign<T>(Area row, float foot) where T : ActivateAdCampaignPanelButton, new()
    {
        // T only picks the class of the button; tile, icon and hint are the same for both
        // locations.
        var tile = OverDock(row.SmallTile("offer/campaign", iconSize: 92, top: 4), 922, Row + Storey, foot);
        Add(tile.Hint("about.campaign.hud", name: "head.ADS"), ActivateAdCampaignPanelButton.On<T>(tile));
    }

    private void AddLocked<T>(HudTile tile, Phrase name, Phrase use) where T : ButtonWithLock, new()
    {
        // The tooltip has to be there from the start, because ButtonWithLock switches it in
        // Initialize and in SetInteractable.
        Add(tile, new T { AttentionSticker = tile.Badge(""), Tooltip = TooltipButton.Lock(tile, name, use) }).SetVisible(false);
        tile.Hint(use, name);
    }

    /// <summary>
    /// The step from one place to the next is 202, but 218 after the middle one (440 to 658), which
    /// makes room for the larger tile. Only 0 to 4 are valid.
    /// </summary>
    private static HudTile Place(HudTile tile, int place) => tile.At(Places[place], Dock, from: Corner.BottomLeft);
}
