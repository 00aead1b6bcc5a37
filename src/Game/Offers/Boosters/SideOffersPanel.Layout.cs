using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class SideOffersPanel
{
    private static readonly (string Icon, Tint Tint)[] Looks =
    [
        ("booster/speed", Tint.Violet), ("produce/box", Tint.Green), ("booster/sale", Tint.Pink), ("booster/investor", Tint.Yellow),
        ("offer/special", Tint.Violet), ("offer/campaign", Tint.Pink), ("offer/campaign", Tint.Yellow),
    ];

    public void Build(Area area)
    {
        area.Inset();
        foreach (var type in Enum.GetValues<SideOfferType>())
        {
            var (icon, tint) = Looks[(int)type];
            _entries.Add(new SideOfferEntry(area.Booster(icon, tint).Named($"{type}").Hidden(), CaptionOf(type)));
        }
        GetEntry(SideOfferType.SpeedUp).Hint("promise.speed.boost");
        GetEntry(SideOfferType.AddBerries).Hint("promise.berry.boost");
        GetEntry(SideOfferType.SuddenSale).Hint("promise.sale.boost");
        GetEntry(SideOfferType.Investor).Badge(); // he waits with money for as long as he is shown
    }

    private static Phrase CaptionOf(SideOfferType type) => type switch
    {
        SideOfferType.SpeedUp => "head.time.speed.boost",
        SideOfferType.AddBerries => "icon.berry.boost",
        SideOfferType.SuddenSale => "icon.sale.boost",
        _ => default(Phrase),
    };
}
