namespace Velmora.Game;

/// <summary>How the helpers who are hired once and for good appear on their banners and in their windows.</summary>
public static class HelperLooks
{
    public static BannerLook OfflineManager(int minutes) => new("manager.back.window", "person/clerk", Tint.Blue)
    {
        Props = ("shop/night", "currency/soft"),
        Description = Phrase.Of("offline.manager.des.popup", minutes / TimeSpan.MinutesPerHour),
    };

    public static BannerLook ParkOfflineManager(int minutes) => new("name.park.manager.shop", "shop/keeper", Tint.Teal)
    {
        Props = ("shop/night", "currency/park"),
        Description = Phrase.Of("description.park.manager.shop", minutes / TimeSpan.MinutesPerHour),
    };

    public static BannerLook MarketingExpert(double factor) => new("name.expert.shop", "shop/expert", Tint.Pink)
    {
        Props = ("offer/campaign", "currency/soft"),
        Description = Phrase.Of("description.expert.shop", factor),
        Deal = Phrase.Plain("×{0}", factor),
    };

    public static BannerLook Economist(double factor) => new("name.economist.shop", "shop/economist", Tint.Violet)
    {
        Props = ("shop/growth", "currency/park"),
        Description = Phrase.Of("description.economist.shop", factor),
        Deal = Phrase.Plain("×{0}", factor),
    };
}
