using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Says that the network is missing. Its button works once, until the network has been checked.</summary>
public sealed class ConnectionPopUpError : Component, ILayout
{
    [SceneData] private Button _retryButton = null!;

    public void Build(Area area)
    {
        Notice.AddTexts(area, "sign/wifi", "popup.nointernet.UI", null, "nointernet.description.UI");
        _retryButton = Notice.AddAnswer(area, "check.connection.UI");
    }

    /// <summary>Each call adds one more.</summary>
    public void SetReconnectCallback(Action callback) => _retryButton.Clicked.Add(() =>
    {
        ActivateWaiting(true);
        callback();
    });

    public void ResetRecconectBtn() => ActivateWaiting(false);

    private void ActivateWaiting(bool waiting)
    {
        _retryButton.Interactable = !waiting;
        _retryButton.Get<ButtonLook>()!.Label.Object.SetActive(!waiting);
    }
}
