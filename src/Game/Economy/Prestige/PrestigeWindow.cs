using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows the ladder of prestige tiers as a list of panels, one for each tier.</summary>
[Window]
public sealed partial class PrestigeWindow : PanelBase
{
    private const float ScrollSpeed = 5;

    /// <summary>Room above the chosen tier, for the one that was built last. Its price and its button need theirs first.</summary>
    private const float MostRoomAbove = 435;

    /// <summary>With less than that, only the foot of the one above is seen, and not half of its title.</summary>
    private const float Glimpse = 190;

    private readonly List<PrestigePanelView> _prestigeViews = [];
    private Action? _buildCallback;

    /// <summary>Names the blueprints that tiers bring.</summary>
    public IWorkshop Workshop { get; set; } = null!;

    /// <inheritdoc cref="PrestigePanelView.Losses"/>
    public Func<Phrase> Losses { get; set; } = static () => default;

    /// <summary>The button that builds the next tier, where a lesson points.</summary>
    public UiRect? BuildButtonRect => _prestigeViews.Find(static panel => panel.BuildButton is not null)?.BuildButton!.Rect;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void AddItem(int tier, int currentTier, double softPrice, int medalPrice, int incomeModifier, PrestigeDataContainer prestigeData) =>
        AddPanel().Initialize(tier, currentTier, softPrice, medalPrice, incomeModifier, prestigeData, Workshop, BuildButtonPressed);

    public void AddComingSoonItem() => AddPanel().SetComingSoon();

    public void SetBuildButtonInteractable(int tier, bool value) =>
        _prestigeViews.Find(panel => panel.Tier == tier)?.SetBuildButtonInteractable(value);

    /// <summary>Every price tells how much there is of what is short.</summary>
    public void ShowBalance(double soft, int medals)
    {
        foreach (var panel in _prestigeViews) panel.ShowBalance(soft, medals);
    }

    /// <inheritdoc cref="PrestigePanelView.ShowPigBank"/>
    public void ShowPigBank(int crystals) => _prestigeViews.ForEach(panel => panel.ShowPigBank(crystals));

    public void SetBuildButtonCallback(Action callback) => _buildCallback = callback;

    public void BuildButtonPressed() => _buildCallback?.Invoke();

    /// <summary>Opens at a tier that the player needs.</summary>
    public void LeadTo(int tier)
    {
        Activate();
        SelectPrestigePanel(tier, focusOnTwo: false);
    }

    /// <summary>Scrolls to a tier; nothing happens when the list lacks it.</summary>
    /// <param name="focusOnTwo">Its neighbours should be seen too.</param>
    public void SelectPrestigePanel(int targetPrestige, bool focusOnTwo)
    {
        if (_prestigeViews.Find(panel => panel.Tier == targetPrestige) is not { } panel) return;
        if (!focusOnTwo)
        {
            Run(_scroll.FocusOnItemCoroutine(panel.Rect, ScrollSpeed));
            return;
        }
        UiLayout.Settle();
        float view = _scroll.Rect.Size.Y, room = view - panel.Rect.Size.Y;
        float roomAbove = room < MostRoomAbove ? Math.Clamp(room, 0, Glimpse) : MostRoomAbove;
        var top = _content.Rect.ToLocal(panel.Rect.ToWorld(new Vector3(panel.Rect.High, 0)));
        Run(_scroll.FocusAtPointCoroutine(new Vector2(top.X, top.Y + roomAbove - view / 2) - _content.Rect.Low, ScrollSpeed));
    }

    private static void LeadToPigBank() => ViewHolder.GetView<PigBankWindow>()!.Activate();

    private PrestigePanelView AddPanel()
    {
        var panel = _content.Add<PrestigePanelView>();
        panel.Losses = () => Losses();
        panel.PigBankAsked = LeadToPigBank;
        _prestigeViews.Add(panel);
        return panel;
    }
}
