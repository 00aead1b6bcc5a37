/*
 * Builds the window of the fields as three tabs: workers, fields and trees. Build makes the tab
 * bar first and then fills its pages by index, leaving the page of the workers to AddWorkers.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class BerryGenerationPanelView : ILayout
{
    public void Build(Area area)
    {
        var frame = area.FullWindow("fields.hud");
        _tabs = frame.AddTabs(("people/worker.orange", "workers.tab.field"), ("sign/field", "fields.tab.field"), (Tree.AnyIcon, "trees.tab.field"));
        _tabs.LeadsElsewhere = true;
        // The indexes here and in the calls of Page follow the order of the entries given to
        // AddTabs; whoever moves one must move all three.
        _activateWorkersTab = _tabs.Lead<ActivateFieldWorkersTabButton>(0);
        _activateFieldsTab = _tabs.Lead<ActivateFieldsTabButton>(1);
        _activateTreeTab = _tabs.Lead<ActivateTreeTabButton>(2);

        AddWorkers(_tabs.Page(0));
        var fields = _tabs.Page(1).List();
        // Rows are made with ids from 0 to MaxFields - 1, so the position in Fields equals the id.
        Fields = [.. Enumerable.Range(0, BrigadesCoordinationController.MaxFields).Select(id => BuyBerryFieldView.Build(fields, id))];
        // Shares the page with the list of fields and therefore starts hidden.
        TreeChoice = _tabs.Page(1).Add<TreeChoiceView>().Inset(Gap.Small, Gap.Small, Gap.Small, Gap.Small).Hidden();
        TreesTab = _tabs.Page(2).Add<BerryGenerationTreesTab>().Inset();
        _lowerTooltipButton = _tabs.Page(2).Info().At(Gap.Large, Gap.Large, from: Corner.TopRight).Hidden();
    }

    private void AddWorkers(Area page)
    {
        var stage = page.SideStage(Backdrop.Blue, 200);
        stage.Hero("field/Base_Tree.patch");
        _income = stage.Label(size: TextSize.Huge, align: TextAlign.Left);
        stage.Label("about.workers.field", TextSize.Medium, align: TextAlign.Left);
        var list = page.List(Gap.Small);
        // Both brigades go into the same list, pickers first.
        Pickers = new BrigadeView(list, "pickers", "number.workers1.statistics", "string.eff.field", Tint.Yellow);
        Waterers = new BrigadeView(list, "waterers", "number.workers2.statistics", "watering.time.field", Tint.Blue);
    }
}
