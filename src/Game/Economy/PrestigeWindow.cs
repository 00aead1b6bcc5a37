/*
 * Keeps one panel for each tier added and passes clicks on a build button to a single callback.
 * Build must run before AddItem, which needs _content.
 */
namespace Velmora.Game;

/// <summary>Shows the ladder of prestige tiers as a list of panels, one for each tier.</summary>
public sealed partial class PrestigeWindow : PanelBase
{
    private readonly List<PrestigePanelView> _prestigeViews = [];
    private Action? _buildCallback;
    private Area _content = null!;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void AddItem(PrestigeTier tier, int currentTier)
    {
        var panel = _content.Add<PrestigePanelView>();
        panel.Initialize(tier, currentTier, BuildButtonPressed);
        _prestigeViews.Add(panel);
    }

    /// <summary>
    /// Does nothing when no panel has that tier, or when its panel has no build button.
    /// </summary>
    public void SetBuildButtonInteractable(int tier, bool value) => _prestigeViews.Find(panel => panel.Tier == tier)?.SetBuildButtonInteractable(value);

    public void SetBuildButtonCallback(Action callback) => _buildCallback = callback;

    /// <summary>
    /// Reads the callback at the click, so it may be set after the panels are added; without one,
    /// nothing happens.
    /// </summary>
    public void BuildButtonPressed() => _buildCallback?.Invoke();
}
