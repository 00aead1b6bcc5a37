namespace Velmora.Game;

/// <summary>One stage of the special offer.</summary>
/// <param name="Tier">From which it is paid; 0 for at once.</param>
public sealed record SpecialOfferStage(int Tier, IReadOnlyList<Prize> Prizes);

/// <summary>Shows the three stages of the special offer, and when each is paid.</summary>
[Window]
public sealed partial class SpecialOfferWindow : TimedOfferWindow
{
    /// <summary>The price that is struck out is so many times the real one.</summary>
    public const int Worth = 10;

    public void Show(string offerId, IReadOnlyList<SpecialOfferStage> stages, float usualPrice)
    {
        _buyButton.SetOfferId(offerId);
        _usualPrice.Text = ShopController.PriceTextOf(usualPrice);
        foreach (var (stage, (when, rewards)) in stages.Zip(_stages))
        {
            when.Say(stage.Tier > 0 ? $"prestige.name.{stage.Tier}.prestige" : "specoffer.now");
            rewards.Show(stage.Prizes);
        }
    }
}
