using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A card on which something is bought for a brigade: one worker more, or a level for all.</summary>
public sealed partial class FieldWorkerParametersView : Component
{
    private Area _card = null!, _showcase = null!, _boughtIcon = null!;
    private Image _workerImage = null!;
    private Sign _levelText = null!;
    private Tint _tint;

    public AutoTapSoftMoneyButton BuyButton { get; private set; } = null!;

    public bool IsBuyable => BuyButton.Object.ActiveSelf && BuyButton.CanPress;

    /// <summary>Below the heading, and beside the button: for what the card tells.</summary>
    public Area Middle { get; private set; } = null!;

    /// <inheritdoc cref="Middle"/>
    public Area Foot { get; private set; } = null!;

    public void SetPicture(string name) => _workerImage.Sprite = Sprites.Get(name);

    /// <param name="price">None when there is no more to buy.</param>
    /// <param name="isAvailable">False while there are no workers to buy it for.</param>
    public void Show(Phrase level, double? price, bool isAvailable = true)
    {
        _levelText.Say(level);
        BuyButton.Object.SetActive(price is not null);
        _boughtIcon.Object.SetActive(price is null);
        BuyButton.Interactable = isAvailable;
        BuyButton.SetPrice(price ?? 0);
        _card.Recolour(isAvailable ? Tint.White : Tint.Grey);
        _showcase.Recolour(isAvailable ? _tint : Tint.Grey);
        _workerImage.SetGrayscale(!isAvailable);
    }
}
