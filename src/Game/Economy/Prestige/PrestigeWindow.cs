using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows the ladder of prestige tiers as a list of panels, one for each tier.</summary>
public sealed partial class PrestigeWindow : PanelBase
{
    /// <summary>Five times a second's way.</summary>
    private const float ScrollSpeed = 5;

    /// <summary>How far below the middle of a panel the list rests, so that the next one can be seen.</summary>
    private const float Below = 54;

    private readonly List<PrestigePanelView> _prestigeViews = [];
    private Action? _buildCallback;

    /// <summary>Names the blueprints that tiers bring.</summary>
    public IWorkshop Workshop { get; set; } = null!;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void AddItem(int tier, int currentTier, double softPrice, int medalPrice, int incomeModifier, PrestigeDataContainer prestigeData) =>
        AddPanel().Initialize(tier, currentTier, softPrice, medalPrice, incomeModifier, prestigeData, Workshop, BuildButtonPressed);

    public void AddComingSoonItem() => AddPanel().SetComingSoon();

    public void SetBuildButtonInteractable(int tier, bool value) => _prestigeViews.Find(panel => panel.Tier == tier)?.SetBuildButtonInteractable(value);

    public void SetBuildButtonCallback(Action callback) => _buildCallback = callback;

    public void BuildButtonPressed() => _buildCallback?.Invoke();

    /// <summary>Scrolls to a tier; nothing happens when the list lacks it.</summary>
    /// <param name="focusOnTwo">The next one should be seen too.</param>
    public void SelectPrestigePanel(int targetPrestige, bool focusOnTwo)
    {
        if (_prestigeViews.Find(panel => panel.Tier == targetPrestige) is not { } panel) return;
        UiLayout.Rebuild(_content.Rect);
        var middle = _content.Rect.ToLocal(panel.Rect.ToWorld(new Vector3((panel.Rect.Low + panel.Rect.High) / 2, 0)));
        var point = new Vector2(middle.X, middle.Y) - _content.Rect.Low;
        Run(focusOnTwo ? _scroll.FocusAtPointCoroutine(point - new Vector2(0, Below), ScrollSpeed) : _scroll.FocusOnItemCoroutine(panel.Rect, ScrollSpeed));
    }

    private PrestigePanelView AddPanel()
    {
        var panel = _content.Add<PrestigePanelView>();
        _prestigeViews.Add(panel);
        return panel;
    }
}
