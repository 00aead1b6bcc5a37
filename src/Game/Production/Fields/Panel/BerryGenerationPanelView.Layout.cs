/*
 * Lays out the window of the fields: a tab each for workers, fields and trees, and above them a
 * hidden card on which a tree is chosen. Build fills the view's fields that the other parts of the
 * class write to, so it must run before any of their methods that show something.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class BerryGenerationPanelView : ILayout
{
    /// <summary>
    /// A card's place in the list is its field's id, and SetFieldInfo and UpdateFieldTreeNames
    /// index the list unchecked, so there must be a card for each field that can be bought.
    /// </summary>
    private const int FieldCount = 4, Columns = 3;

    public void Build(Area area)
    {
        var frame = area.Window("fields.hud", height: 1690, ribbon: 560).At(22, 190);
        _tabs = frame.AddTabs((PickerPicture, "workers.tab.field"), ("sign/field", "fields.tab.field"), ("reward/tree", "trees.tab.field"));
        _tabs.LeadsElsewhere = true;
        // The numbers given to Lead and Page follow the order of the tabs in AddTabs; whoever
        // moves a tab must change them too.
        _activateWorkersTab = _tabs.Lead<ActivateFieldWorkersTabButton>(0);
        _activateFieldsTab = _tabs.Lead<ActivateFieldsTabButton>(1);
        _activateTreeTab = _tabs.Lead<ActivateTreeTabButton>(2);

        var workers = _tabs.Page(0).List();
        _buyPickers = AddWorkers(workers);
        _upgradePickers = AddWorkers(workers);
        _buyWateringMen = AddWorkers(workers);
        _upgradeWateringMen = AddWorkers(workers);

        var fields = _tabs.Page(1).List();
        _berryFieldViews = [.. Enumerable.Range(0, FieldCount).Select(_ => fields.Add<BuyBerryFieldView>().Sized(height: BuyBerryFieldView.Height))];
        _tabs.Page(2).Add<BerryGenerationTreesTab>().Inset();
        AddTreeChoice(frame);
    }

    private static FieldWorkerParametersView AddWorkers(Area list) => list.Add<FieldWorkerParametersView>().Sized(height: ListRow.Height);

    /// <summary>Lies over the fields until a tree is chosen. It is no part of the content, whose edge would cut its bubble off.</summary>
    private void AddTreeChoice(WindowFrame frame)
    {
        const float Margin = 20, Side = WindowFrame.Edge + Margin;
        _bushSelectionMenu = frame.Get<Area>()!.Card().Inset(Side, WindowFrame.TabsTop + TabBar.Height + Margin, Side, WindowFrame.Bottom + Margin);
        // The card covers the fields, so it takes the hits itself rather than leave them to the
        // buttons below.
        _bushSelectionMenu.Get<Image>()!.TakesHits = true;
        _bushSelectionMenu.Heading("choose.trees.field", 44, TextAlign.Middle).Across(120, 34, 120, 60);
        _treeSelectionCloseButton = _bushSelectionMenu.CloseButton().At(12, 12, from: Corner.TopRight);
        // The insets of 120 and 190 keep the grid clear of the heading and the confirm button.
        // OpenBushSelectMenu sets the position of this grid's parent back to zero, so another
        // level between the two would change what it moves.
        _bushUIViews = _bushSelectionMenu.Box("trees").Inset(0, 120, 0, 190).List(0, new(24, 24, 14, 24)).Grid(Columns, BushUIView.Width, BushUIView.Height, 18);
        _tooltipButton = _bushSelectionMenu.Add<TooltipButton>().At(30, 26);
        _confirmTreeSelectionButton = _bushSelectionMenu.Button("plant.tree.field", Tint.Green, size: ButtonSize.Large).At(0, 34, 420, from: Corner.Bottom);
        _bushSelectionMenu.Object.SetActive(false);
    }
}
