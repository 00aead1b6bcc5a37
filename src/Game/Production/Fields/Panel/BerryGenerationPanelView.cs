using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The window of the berry fields: who works there, which fields there are, and what grows on them.</summary>
[Window]
public sealed partial class BerryGenerationPanelView : PanelBase
{
    private const string PickerPicture = "people/worker.orange", WatererPicture = "people/worker";

    private TabBar _tabs = null!;
    private ActivateFieldWorkersTabButton _activateWorkersTab = null!;
    private ActivateFieldsTabButton _activateFieldsTab = null!;
    private ActivateTreeTabButton _activateTreeTab = null!;
    private FieldWorkerParametersView _buyPickers = null!, _upgradePickers = null!, _buyWateringMen = null!, _upgradeWateringMen = null!;
    private BuyBerryFieldView[] _berryFieldViews = [];
    private BerryGenerationTabType _currentTab;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        foreach (var tab in (ButtonWithAttentionSticker[])[_activateWorkersTab, _activateFieldsTab, _activateTreeTab])
        {
            tab.Initialize();
            tab.AttentionSticker.Text = "!";
            tab.ShowSticker(false);
        }
    }

    /// <param name="confirmTree">The tree that was clicked last is to grow on <see cref="CurrentSelectedField"/>.</param>
    /// <param name="treeSelectionOpened">Hears for which field.</param>
    public void Initialize(
        Action buyPicker, Action buyWaterer, Action buyField, Action upgradePickers, Action upgradeWaterers, Action confirmTree, Action<int> treeSelectionOpened,
        Action fieldsTabOpened)
    {
        _buyPickers.BuyButton.onClick.Add(buyPicker);
        _buyWateringMen.BuyButton.onClick.Add(buyWaterer);
        _upgradePickers.BuyButton.onClick.Add(upgradePickers);
        _upgradeWateringMen.BuyButton.onClick.Add(upgradeWaterers);
        foreach (var (i, field) in _berryFieldViews.Index())
        {
            field.BuyButton.onClick.Add(buyField);
            field.ChooseBushMenuButton.Clicked.Add(() => OpenBushSelectMenu(i, treeSelectionOpened));
        }
        _confirmTreeSelectionButton.Clicked.Add(() =>
        {
            confirmTree();
            CloseBushSelectMenu();
        });
        _treeSelectionCloseButton.Clicked.Add(CloseBushSelectMenu);

        _activateWorkersTab.SetButtonCallback(() => SwitchTo(BerryGenerationTabType.Workers));
        _activateFieldsTab.SetButtonCallback(() =>
        {
            fieldsTabOpened();
            SwitchTo(BerryGenerationTabType.Fields);
        });
        _activateTreeTab.SetButtonCallback(() => SwitchTo(BerryGenerationTabType.Trees));
        SetOnOpenCallBack(RefreshTab);
        LocalizationController.LocalizeOnDataLoaded(ShowHeaders);
    }

    /// <summary>Opens it on a tab. Open already, it only remembers the tab.</summary>
    public void Activate(BerryGenerationTabType tab)
    {
        _currentTab = tab;
        Activate();
    }

    /// <summary>Calls for attention on every tab on which the player can buy something.</summary>
    public void CheckStickers()
    {
        _activateWorkersTab.ShowSticker(_buyPickers.IsBuyable || _buyWateringMen.IsBuyable);
        _activateFieldsTab.ShowSticker(Array.Exists(_berryFieldViews, static field => field.IsBuyable));
    }

    /// <summary>In a lesson only one kind of worker can be hired.</summary>
    /// <param name="state">0 without a lesson, 1 for pickers, 2 for waterers.</param>
    public void SetTutorialActive(int state)
    {
        BaseMoneyButton.ForcedState For(int wanted) => state == 0 ? BaseMoneyButton.ForcedState.No
            : state == wanted ? BaseMoneyButton.ForcedState.Enabled : BaseMoneyButton.ForcedState.Disabled;
        _buyPickers.BuyButton.ForceState(For(1));
        _buyWateringMen.BuyButton.ForceState(For(2));
        if (state != 0) _currentTab = BerryGenerationTabType.Workers;
    }

    private void SwitchTo(BerryGenerationTabType tab)
    {
        AudioController.CallTrigger(AudioController.WindowOpenTrigger);
        _currentTab = tab;
        RefreshTab();
    }

    private void RefreshTab()
    {
        _tabs.Chosen = (int)_currentTab;
        CloseBushSelectMenu();
        CheckStickers();
    }
}
