using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Offers another game of the maker, or the reward for having tried it. Only its own buttons close it.</summary>
[Window]
public sealed partial class CrossPromoOfferWindow : PanelBase, ILayout
{
    private Action? _onPlayClick, _onGetClick;
    private bool _isAnswered;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _closeBtn.Clicked.Add(() => Answer(null));
        _playBtn.Clicked.Add(() => Answer(_onPlayClick));
        _getBtn.Clicked.Add(() => Answer(_onGetClick));
    }

    public void SetCallbacks(Action onPlayClick, Action onGetClick)
    {
        _onPlayClick = onPlayClick;
        _onGetClick = onGetClick;
    }

    public void ShowWindow(bool rewardWindow, int reward, string gameID)
    {
        var name = Phrase.Of($"name.{gameID}");
        _icon.Sprite = Sprites.Get($"CrossPromo/{gameID}");
        _nameText.Say(rewardWindow ? "desc1.reward.crosspromo" : "desc.crosspromo", name);
        _descriptionText.Say($"desc.{gameID}");
        _descriptionText.Object.SetActive(!rewardWindow);
        _reward.Show([new Prize("currency/hard", $"×{reward}", Rarity.Rare)]);
        _playBtn.Object.SetActive(!rewardWindow);
        _getBtn.Object.SetActive(rewardWindow);
        _isAnswered = false;
        ForbidClose(true);
        Activate();
    }

    /// <summary>It makes room for a window that opens by itself, such as the greeting.</summary>
    public override void TrueQuietClose(bool skipIntersTrigger)
    {
        ForbidClose(false);
        base.TrueQuietClose(skipIntersTrigger);
    }

    /// <summary>A second click, while it closes, does nothing.</summary>
    private void Answer(Action? act)
    {
        if (_isAnswered) return;
        _isAnswered = true;
        act?.Invoke();
        ForbidClose(false);
        Close();
    }
}
