namespace Velmora.Game;

public sealed partial class ManagersWindow : ILayout
{
    public void Build(Area area)
    {
        var frame = area.Window("managers.hud", height: 1690).At(22, 190);
        _switches = frame.AddTabs(("production/oven", ""), ("currency/income", ""), ("menu/park", ""), ("offer/vip", ""), ("reward/tree", ""));
        CommonTab = AddTab(0);
        SalesTab = AddTab(1);
        ParkTab = AddTab(2);
        LegendaryTab = AddTab(3);
        _foot = frame.Content.Foot();
        _foot.Object.SetActive(false);
        _hireMoreButton = _foot.Button("more.managers", Tint.Yellow, "reward/lootbox", ButtonSize.Large, iconSize: 86).At(0, 24, 560, from: Corner.Bottom);
        _hireMoreSticker = _hireMoreButton.Badge("");
        _managerPoints = area.Purse("currency/manager").At(30, 176);
    }

    private ManagersWindowTab AddTab(int place) => _switches.Page(place).Add<ManagersWindowTab>().Inset();
}
