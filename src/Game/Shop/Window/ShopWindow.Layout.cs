namespace Velmora.Game;

public sealed partial class ShopWindow : ILayout
{
    private readonly int[] _bannerCounts = new int[5];
    private TabBar _switches = null!;
    private Area[] _pages = [];

    public void Build(Area area)
    {
        var frame = area.FullWindow("shop.hud");
        _switches = frame.AddTabs(("offer/event", ""), ("menu/park", ""), ("reward/lootbox", ""), ("currency/hard", ""), ("reward/tree", ""));
        _pages = [.. Enum.GetValues<ShopTabSwitcherType>().Select(tab => _switches.Page((int)tab).List(35, new(24, 24, 29, 34)))];
    }
}
