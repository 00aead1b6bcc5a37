namespace Velmora.Game;

public sealed partial class ManagersWindow : ILayout
{
    public void Build(Area area)
    {
        var frame = area.FullWindow("managers.hud");
        _managerPoints = frame.AddPurse("currency/manager");
        _switches = frame.AddTabs(("production/oven", ""), ("currency/income", ""), ("menu/park", ""), ("offer/vip", ""), ("reward/tree", ""));
        foreach (var tab in Enum.GetValues<ManagersTab>()) _switches[(int)tab].Named($"{tab} tab");
        _tabs = [.. Enumerable.Range(0, (int)ManagersTab.Trees).Select(tab => _switches.Page(tab).Add<ManagersWindowTab>().Inset())];
        TreesTab = _switches.Page((int)ManagersTab.Trees).Add<ManagerWindowTreesTab>().Inset();
        _foot = frame.Content.Foot();
        _hireMoreButton = _foot.Button("more.managers", Tint.Yellow, "reward/lootbox", ButtonSize.Large).At(0, Gap.Large, 560, from: Corner.Bottom);
    }
}
