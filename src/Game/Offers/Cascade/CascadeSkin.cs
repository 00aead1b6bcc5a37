namespace Velmora.Game;

/// <summary>What a cascade looks like in its window, on its button and on its banner.</summary>
/// <param name="Title">A key.</param>
public sealed record CascadeSkin(string Title, string Hero, Backdrop Backdrop, Tint Tint)
{
    public BannerLook Banner => new(Title, Hero, Tint) { Props = ("currency/hard", "reward/lootbox"), Description = "cascade.desc" };

    public static CascadeSkin Of(string offerId) => offerId switch
    {
        "Starter" => new("cascade.starter", "offer/starter", Backdrop.Teal, Tint.Teal),
        "Production" => new("cascade.production", "offer/production", Backdrop.Blue, Tint.Blue),
        "Business" => new("cascade.business", "offer/business", Backdrop.Gold, Tint.Green),
        "Industrial" => new("cascade.industrial", "offer/industrial", Backdrop.Violet, Tint.Violet),
        _ => throw new ArgumentException($"Nobody has drawn the cascade {offerId}.", nameof(offerId)),
    };
}
