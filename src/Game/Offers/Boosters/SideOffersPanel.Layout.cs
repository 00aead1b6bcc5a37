using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class SideOffersPanel
{
    /// <summary>With the name of each, where nothing below it says that, and what it is for.</summary>
    private static readonly (string Icon, Tint Tint, Phrase Name, Phrase Use)[] Looks =
    [
        ("booster/speed", Tint.Violet, default, "about.speed.hud"),
        ("produce/box", Tint.Green, default, "about.berries.hud"),
        ("booster/sale", Tint.Pink, default, "about.sale.hud"),
        ("booster/investor", Tint.Yellow, "head.investor", "about.investor.hud"),
        ("offer/special", Tint.Violet, "specoffer.head", "about.special.hud"),
        ("offer/campaign", Tint.Pink, "Reinforcement.Campaign.head", "Reinforcement.Campaign.desc"),
        ("offer/campaign", Tint.Yellow, "Reinforcement.Campaign.head", "Reinforcement.Campaign.desc"),
    ];

    public void Build(Area area)
    {
        area.Inset();
        foreach (var type in Enum.GetValues<SideOfferType>())
        {
            var (icon, tint, name, use) = Looks[(int)type];
            _entries.Add(new SideOfferEntry(area.Booster(icon, tint).Hint(use, name).Named($"{type}").Hidden(), CaptionOf(type)));
        }
        GetEntry(SideOfferType.Investor).Badge(); // waits with money for as long as it is shown
    }

    private static Phrase CaptionOf(SideOfferType type) => type switch
    {
        SideOfferType.SpeedUp => "head.time.speed.boost",
        SideOfferType.AddBerries => "icon.berry.boost",
        SideOfferType.SuddenSale => "icon.sale.boost",
        _ => default(Phrase),
    };
}
