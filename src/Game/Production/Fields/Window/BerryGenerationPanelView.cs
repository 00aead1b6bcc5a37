using Velmora.Engine;
using static Velmora.Game.BaseMoneyButton;

namespace Velmora.Game;

/// <summary>The window of the berry fields: who works there, which fields there are, and what grows on them.</summary>
[Window]
public sealed partial class BerryGenerationPanelView : PanelBase
{
    private TabBar _tabs = null!;
    private ActivateFieldWorkersTabButton _activateWorkersTab = null!;
    private ActivateFieldsTabButton _activateFieldsTab = null!;
    private ActivateTreeTabButton _activateTreeTab = null!;
    private TextLabel _income = null!;
    private TooltipButton _lowerTooltipButton = null!;
    private BerryGenerationTabType _currentTab;
    private Action? _onOpenTrees;
    private Action<ActivateTreeTabButton>? _onCheckTreesStickers;

    public override bool KeepsMoneyInSight => true;

    public BrigadeView Pickers { get; private set; } = null!;

    public BrigadeView Waterers { get; private set; } = null!;

    /// <summary>By their ids.</summary>
    public IReadOnlyList<BuyBerryFieldView> Fields { get; private set; } = [];

    public TreeChoiceView TreeChoice { get; private set; } = null!;

    public BerryGenerationTreesTab TreesTab { get; private set; } = null!;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        foreach (var (tab, button) in ((ButtonWithAttentionSticker[])[_activateWorkersTab, _activateFieldsTab, _activateTreeTab]).Index())
        {
            button.Initialize();
            button.ShowSticker(false);
            button.SetButtonCallback(() => SwitchTo((BerryGenerationTabType)tab));
        }
        SetOnOpenCallBack(RefreshTab);
    }

    /// <summary>The choice of a bush lies on it, and comes away first.</summary>
    public override void ProcessBackButtonPressed()
    {
        if (TreeChoice.Object.ActiveSelf) TreeChoice.Close();
        else base.ProcessBackButtonPressed();
    }

    /// <summary>Opens it on a tab. Open already, it only remembers the tab.</summary>
    public void Activate(BerryGenerationTabType tab)
    {
        _currentTab = tab;
        Activate();
    }

    public void ShowPeopleOf(CityEventType city)
    {
        Pickers.ShowPeopleOf(city);
        Waterers.ShowPeopleOf(city);
    }

    /// <param name="income">Of all who work there, in a minute.</param>
    /// <param name="fields">Those that are bought; the next one is for sale.</param>
    public void Show(double income, BrigadeState pickers, BrigadeState waterers, IReadOnlyList<FieldState> fields, double fieldPrice)
    {
        Pickers.Show(pickers);
        Waterers.Show(waterers);
        _income.Say("income.pm.UI", Money.Soft(income));
        for (int id = 0; id < Fields.Count; id++)
        {
            if (id < fields.Count) Fields[id].ShowBought(fields[id]);
            else if (id == fields.Count) Fields[id].ShowForSale(fieldPrice);
            else Fields[id].ShowLocked();
        }
        CheckStickers();
    }

    /// <param name="trees">In the order of their table.</param>
    /// <param name="help">How long the kinds of trees take.</param>
    public void ShowTrees(IReadOnlyList<BushUIViewData> trees, Phrase help)
    {
        TreeChoice.Show(trees, help);
        _lowerTooltipButton.Say(help);
    }

    /// <summary>Calls for attention on every tab on which the player can buy something.</summary>
    public void CheckStickers()
    {
        foreach (var field in Fields) field.ShowAdvice();
        _activateWorkersTab.ShowSticker(Pickers.Hire.IsBuyable || Waterers.Hire.IsBuyable);
        _activateFieldsTab.ShowSticker(Fields.Any(static field => field.IsBuyable));
        _onCheckTreesStickers?.Invoke(_activateTreeTab);
    }

    /// <summary>In a lesson only one kind of worker can be hired.</summary>
    /// <param name="taught">Null when the lesson is over.</param>
    public void SetTutorialActive(BrigadeView? taught)
    {
        foreach (var brigade in (BrigadeView[])[Pickers, Waterers])
            brigade.Hire.BuyButton.ForceState(taught is null ? ForcedState.No : brigade == taught ? ForcedState.Enabled : ForcedState.Disabled);
        if (taught is not null) _currentTab = BerryGenerationTabType.Workers;
    }

    public void SetOnOpenTreesCallback(Action callback) => _onOpenTrees = callback;

    /// <param name="callback">Decides whether the tab of the trees calls for attention.</param>
    public void SetOnCheckTreesStickersCallback(Action<ActivateTreeTabButton> callback) => _onCheckTreesStickers += callback;

    public void SetTreeTabButtonsEnable(bool value) => _activateTreeTab.Object.SetActive(value);

    public void SetLowerTooltipActive(bool value) => _lowerTooltipButton.Object.SetActive(value);

    private void SwitchTo(BerryGenerationTabType tab)
    {
        AudioController.CallTrigger(AudioController.WindowOpenTrigger);
        _currentTab = tab;
        RefreshTab();
    }

    private void RefreshTab()
    {
        _tabs.Chosen = (int)_currentTab;
        if (_currentTab == BerryGenerationTabType.Trees) _onOpenTrees?.Invoke();
        TreeChoice.Close();
        CheckStickers();
    }
}
