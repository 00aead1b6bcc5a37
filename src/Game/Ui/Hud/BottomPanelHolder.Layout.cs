namespace Velmora.Game;

public sealed partial class BottomPanelHolder
{
    private const float Dock = 34, Row = 262;

    public override void Build(Area area)
    {
        var panel = area.Box("panel").At(0, 0, 1080, 420, Corner.Bottom);
        Keep(panel.Add<TaskIconButton>().At(36, Row, 600, 124, Corner.BottomLeft)).SetVisible(false);
        Add<ActivateWorkshopButton>(panel.SmallTile("workshop/hall").At(654, Row, from: Corner.BottomLeft)).SetVisible(false);
        Add<ActivatePlayerOfficeInventory>(panel.SmallTile("office/house", iconSize: 124, top: -26).At(788, Row, from: Corner.BottomLeft)).SetVisible(false);
        Add<GoToParkButton>(panel.SmallTile("menu/park", iconSize: 104, top: 0).At(922, Row, from: Corner.BottomLeft)).SetVisible(false);

        Add<ActivateShopWindowButton>(panel.DockTile("menu/shop", "shop.hud", iconSize: 148).At(36, Dock, from: Corner.BottomLeft));
        Add<ActivateManagersWindowButton>(panel.DockTile("menu/managers", "managers.hud", iconSize: 164, top: -18).At(238, Dock, from: Corner.BottomLeft));
        Add<ActivateProductionWindowButton>(
            panel.DockTile("transport/loader.full", "production.hud", main: true, iconSize: 176, top: -18).At(440, Dock, from: Corner.BottomLeft));
        var warehouse = panel.DockTile("warehouse/hall", "warehouse.hud", iconSize: 158).At(658, Dock, from: Corner.BottomLeft);
        Add(warehouse, new ActivateWarehousePanelButton(warehouse.Face.Bar(height: 22).Across(16, 40, 16, from: Corner.Bottom)));
        var prestige = panel.DockTile("menu/prestige", "prestige.hud").At(860, Dock, from: Corner.BottomLeft);
        Add(prestige, new ActivatePrestigeWindowButton { AttentionSticker = prestige.Face.Sticker("", Tint.Green).At(-12, -20, from: Corner.TopRight) });
    }
}
