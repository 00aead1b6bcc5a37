/*
 * Builds the privacy window from the shared notice layout, adds a link plate that acts as a
 * button, and raises OnPolicyAccepted when the player agrees.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells a new player what happens to personal data. The only answers are to agree, or to leave.</summary>
public sealed class PrivacyWindowView : Component, ILayout
{
    [SceneData] private Button _acceptButton = null!;

    public Listeners OnPolicyAccepted { get; } = new();

    public void Build(Area area)
    {
        var texts = Notice.AddTexts(area, "sign/lock", "head.privacy.UI", "title.privacy.UI", "description.privacy.UI");
        var link = texts.Row(align: TextAlign.Middle).Plate("link").AsRow();
        link.Object.Add(new SizeFitter { Width = true });
        link.Text("link", "", 42).AtLoader("link.privacy.UI");
        link.Get<Image>()!.TakesHits = true;
        link.Object.Add(new Button());
        link.Object.Add<PrivacyBtn>();
        _acceptButton = Notice.AddAnswer(area, "accept.privacy.UI");
    }

    /// <summary>
    /// Build must have run before, as it sets the button. Listeners are called while the window is
    /// still active; it is hidden afterwards.
    /// </summary>
    protected override void OnCreate() => _acceptButton.Clicked.Add(() =>
    {
        OnPolicyAccepted.Raise();
        Object.SetActive(false);
    });
}
