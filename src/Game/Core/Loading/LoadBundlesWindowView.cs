using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells how much has to be downloaded, and waits for the player's word.</summary>
public sealed class LoadBundlesWindowView : Component, ILayout
{
    [SceneData] private Button _acceptButton = null!;
    [SceneData] private TextLabel _sizeText = null!;

    public Listeners OnLoadAccepted { get; } = new();

    public void Build(Area area)
    {
        var texts = Notice.AddTexts(area, "offer/delivery", "head.download.UI", "title.download.UI", "description.download.UI");
        _sizeText = texts.Heading("", TextSize.Headline, TextAlign.Middle);
        _acceptButton = Notice.AddAnswer(area, "accept.download.UI");
    }

    /// <param name="loadSize">Megabytes.</param>
    public void Show(float loadSize)
    {
        _sizeText.Text = Money.Of("sign/wifi", $"{loadSize:F1} MB");
        Object.SetActive(true);
    }

    protected override void OnCreate() => _acceptButton.Clicked.Add(() =>
    {
        Object.SetActive(false);
        OnLoadAccepted.Raise();
    });
}
