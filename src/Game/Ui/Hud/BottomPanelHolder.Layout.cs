using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class BottomPanelHolder
{
    private const float Dock = 34;

    /// <summary>Where the five tiles of a dock begin; the one in the middle is larger.</summary>
    private static readonly float[] Places = [36, 238, 440, 658, 860];

    public override void Build(Area area)
    {
        // It belongs to the town, so all of the HUD lies over it.
        Keep(area.Add<PointerButton>());
        _defaultLocationPanel = area.Box("panel").At(0, 0, Width, 420, Corner.Bottom);
        AddUpperRow(_defaultLocationPanel);
        AddDock(_defaultLocationPanel);
        AddCampaign<ActivateFactoryAdCampaignPanelButton>(_defaultLocationPanel);
        _parkPanel = area.Box("park panel").At(0, 0, Width, 420, Corner.Bottom);
        AddParkDock(_parkPanel);
        AddCampaign<ActivateParkAdCampaignPanelButton>(_parkPanel);
    }

    private void AddUpperRow(Area panel)
    {
        _tasks = panel.Add<TasksWindowView>().At(36, Row, 600, 124, Corner.BottomLeft).Hidden();
        var workshop = panel.SmallTile("workshop/hall").At(654, Row, from: Corner.BottomLeft);
        Add(workshop, ActivateWarehousePanelButton.On<ActivateWorkshopButton>(workshop, "head.workshop", isSmall: true)).SetVisible(false);
        workshop.Hint("head.workshop");
        var office = panel.SmallTile("office/house", iconSize: 124, top: -26).At(788, Row, from: Corner.BottomLeft);
        AddLocked<ActivatePlayerOfficeInventory>(office, "head.office");
        AddLocked<GoToParkButton>(panel.SmallTile("menu/park", iconSize: 104, top: 0).At(922, Row, from: Corner.BottomLeft), "park.hud");
    }

    private void AddDock(Area panel)
    {
        Add<ActivateShopWindowButton>(Place(panel.DockTile("menu/shop", "shop.hud", iconSize: 148), 0));
        Add<ActivateManagersWindowButton>(Place(panel.DockTile("menu/managers", "managers.hud", iconSize: 164, top: -18), 1));
        string vehicle = panel.Theme.City == CityEventType.None ? "transport/loader.full" : "transport/truck.full";
        Add<ActivateProductionWindowButton>(Place(panel.DockTile(vehicle, "production.hud", main: true, iconSize: 176, top: -18), 2));
        var warehouse = Place(panel.DockTile("warehouse/hall", "warehouse.hud", iconSize: 158), 3);
        Add(warehouse, ActivateWarehousePanelButton.On<ActivateWarehousePanelButton>(warehouse, "warehouse.hud"));
        var prestige = Place(panel.DockTile("menu/prestige", "prestige.hud"), 4);
        Add(prestige, new ActivatePrestigeWindowButton
        {
            AttentionSticker = prestige.Face.Sticker("", Tint.Green).At(-12, -20, from: Corner.TopRight),
        });

        // The city of an event has no tiers, and the factory no dice.
        Add<ActivateDiceGameButton>(Place(panel.DockTile("event/dice", "dice.hud", iconSize: 142, top: -12), 4)).SetVisible(false);
    }

    private void AddParkDock(Area panel)
    {
        Add<ActivateParkShopWindowButton>(Place(panel.DockTile("menu/shop", "shop.hud", iconSize: 148), 0));
        Add<ActivateParkManagersWindowButton>(Place(panel.DockTile("person/farmer.woman", "managers.hud", iconSize: 164, top: -18), 1));
        Add<ActivateTradePostsWindowButton>(Place(panel.DockTile("park/ice_cream_bar", "tradeposts.hud", main: true, iconSize: 176, top: -18), 2));
        Add(Place(panel.DockTile("park/decoration.0", "head.fountain.park", iconSize: 164, top: -14), 3), new ActivateDecorationsWindowButton());
        panel.Add<ParkAccumulatorView>().Across(36, Row, 36, ParkAccumulatorView.Height, Corner.Bottom).Hidden();
        Add(Place(panel.DockTile("production/oven", "factory.hud"), 4), new GoHomeButton());
    }

    private void AddCampaign<T>(Area panel) where T : ActivateAdCampaignPanelButton, new()
    {
        var tile = panel.SmallTile("offer/campaign", iconSize: 92, top: 4).At(922, Row + 156, from: Corner.BottomLeft);
        Add(tile, ActivateAdCampaignPanelButton.On<T>(tile));
    }

    private void AddLocked<T>(HudTile tile, Phrase name) where T : ButtonWithLock, new()
    {
        Add(tile, new T { AttentionSticker = tile.Badge(""), Tooltip = TooltipButton.Lock(tile, name) }).SetVisible(false);
        tile.Hint(name);
    }

    private static HudTile Place(HudTile tile, int place) => tile.At(Places[place], Dock, from: Corner.BottomLeft);
}
