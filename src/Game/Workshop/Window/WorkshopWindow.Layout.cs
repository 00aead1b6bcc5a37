/*
 * Builds the workshop window once: a frame with three tabs, whose pages hold the orders, the
 * blueprints and the managers. The orders page receives the panels for the states of an order one
 * below the other, and ShowOnly later picks the one to be seen. The blueprint list stays empty
 * here and is filled by AddBlueprintPanel. References that the window needs later are kept in its
 * fields and properties, so this has to run before its Show methods.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class WorkshopWindow : ILayout
{
    public void Build(Area area)
    {
        var frame = area.FullWindow("head.workshop");
        // The order of these tabs must match WorkshopTabType, whose values serve as indices:
        // orders is 0, blueprints 1 and managers 2. A tab moved here alone would receive another
        // tab's page.
        _tabs = frame.AddTabs(("reward/recipe", "orders.tab.workshop"),
            ("reward/blueprint", "plans.tab.workshop"), ("workshop/team", "team.tab.workshop"));
        foreach (var tab in Enum.GetValues<WorkshopTabType>()) _tabs[(int)tab].Named($"{tab}");
        AddOrders(_tabs.Page((int)WorkshopTabType.OrdersTab).List());
        // SmoothFocusOn looks for the ScrollView on the parent of this list's object, so putting
        // another area in between would break the scrolling.
        _blueprintsList = _tabs.Page((int)WorkshopTabType.BlueprintsTab).List();
        AddManagers(_tabs.Page((int)WorkshopTabType.ManagersTab));
    }

    private void AddOrders(Area list)
    {
        AddStock(list.EqualRow(18).Sized(height: 122));
        // This idle card is no candidate of ShowOnly but follows the new orders panel, being
        // visible exactly when that one is.
        _emptyCurrentOrderPanel = list.CardRow(Tint.Yellow);
        _emptyCurrentOrderPanel.Tile("workshop/hall", 130, Tint.Blue);
        AddTexts(_emptyCurrentOrderPanel, "idle.workshop", "desc.idle.workshop", Tint.Yellow);
        NewOrdersPanel = list.Add<WorkshopNewOrdersPanel>();
        CurrentOrderPanel = list.Add<WorkshopCurrentOrderPanel>();
        CompletedOrderPanel = list.Add<OrderOutcomePanel>()
            .Telling(Tint.Yellow, "done.order.workshop", "collect.rewards.workshop", Tint.Green, "claim");
        TimeUpPanel = list.Add<OrderOutcomePanel>().Telling(Tint.Grey, "timeup.order.workshop", "refresh.orders.workshop", Tint.Blue, "discard");
        var store = list.CardRow();
        StorageMangerPanel = store.Add<TransportWindowManagerPanel>();
        AddTexts(store, "store.workshop", "desc.store.workshop", Tint.White);
        VipClubOfferBanner = list.Add<VipClubOfferBanner>();
    }

    private static void AddTexts(Area card, string heading, string description, Tint tint)
    {
        var texts = card.Column(Gap.Tight).Fill();
        texts.Heading(heading, on: tint);
        texts.Description(description, on: tint);
    }

    private void AddStock(Area row)
    {
        foreach (var (type, icon, name) in MaterialLooks.All)
        {
            var card = row.Card(small: true).AsRow(Gap.Tight, new Padding(Gap.Small, Gap.Tight, 0, 0));
            card.Icon(icon, 78);
            var texts = card.Column(0).Fill();
            var amounts = texts.Row(Gap.Tight);
            // The two labels are kept with their product type so that ShowStock can rewrite them
            // without knowing the layout. A second call of AddStock would add a second set to the
            // same list.
            _stock.Add((type, amounts.Heading(), amounts.Text("description", default, TextSize.Small, TextAlign.Left).Fill()));
            texts.Text("description", name, TextSize.Small, TextAlign.Left);
        }
    }

    private void AddManagers(Area page)
    {
        var stage = page.Stage(Backdrop.Blue, 560);
        stage.Hero("workshop/hall");
        stage.Prop("material/wood", -330, 90, 190);
        stage.Prop("material/bricks", 330, 90, 190);
        WorkshopManagersTab = ManagersWindowTab.AddTo(page);
        _hireMoreButton = page.Foot().Button("more.managers", Tint.Yellow, "reward/lootbox", ButtonSize.Large)
            .At(0, Gap.Large, 560, from: Corner.Bottom);
    }
}
