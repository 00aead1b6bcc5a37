using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ManagersWindow : ILayout
{
    public void Build(Area area)
    {
        var frame = area.FullWindow("managers.hud");
        _managerPoints = frame.AddPurse("currency/manager");
        // In the park its tab stands alone, so it has a name.
        _switches = frame.AddTabs(("production/oven", ""), ("currency/income", ""),
            ("menu/park", "tradeposts.hud"), ("offer/vip", ""), (Tree.AnyIcon, ""));
        foreach (var (tab, who) in Enum.GetValues<ManagersTab>().Zip(["production", "sales", "park", "legends", "bushes"]))
            _switches[(int)tab].Named($"{tab} tab").Hint($"in.{who}.shop");
        AddStages();
        _tabs = [.. Enumerable.Range(0, (int)ManagersTab.Trees).Select(tab => ManagersWindowTab.AddTo(_switches.Page(tab)))];
        TreesTab = _switches.Page((int)ManagersTab.Trees).Add<ManagerWindowTreesTab>().Inset();
        _foot = frame.Content.Foot();
        _hireMoreButton = _foot.Button("more.managers", Tint.Yellow, "reward/lootbox", ButtonSize.Large).At(0, Gap.Large, 560, from: Corner.Bottom);
    }

    /// <summary>A few managers leave room for a picture of what they do.</summary>
    private void AddStages()
    {
        const float Height = 320;
        var sales = _switches.Page((int)ManagersTab.Sales).Stage(Backdrop.Blue, Height);
        sales.Hero("warehouse/hall");
        sales.Prop("transport/van.blue", -310, 30, 200);
        sales.Prop("currency/income", 310, 30, 160);
        _switches.Page((int)ManagersTab.Park).Stage(Backdrop.Teal, Height).Spot.Plate("stage/park").At(0, 0, from: Corner.Middle);
    }
}
