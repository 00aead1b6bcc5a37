/*
 * Builds one hidden booster per look in a column; SetOfferEnabled brings them into sight later.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class SideOffersPanel
{
    /// <summary>
    /// GetEntry uses the number of a SideOfferType as index, so the order here has to follow that
    /// enum.
    /// </summary>
    private static readonly (string Icon, Tint Tint)[] Looks =
    [
        ("booster/speed", Tint.Violet), ("produce/box", Tint.Green), ("booster/sale", Tint.Pink), ("booster/investor", Tint.Yellow),
        ("offer/special", Tint.Violet), ("offer/campaign", Tint.Pink), ("offer/campaign", Tint.Yellow),
    ];

    public void Build(Area area)
    {
        area.AsColumn(36, new Padding(2, 2, 0, 8)).Object.Add(new SizeFitter { Height = true });
        foreach (var (icon, tint) in Looks)
        {
            var entry = area.Booster(icon, tint);
            entry.Object.SetActive(false);
            _entries.Add(entry);
        }
    }
}
