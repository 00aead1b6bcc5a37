/*
 * Gives testers two tabs, one to restart at a chosen tier or wipe the save, one to switch the
 * marketing expert. The buttons call the controller's own methods, so a change of tier saves,
 * resets and reloads the scene.
 */
using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tiers and the expert for testers.</summary>
public sealed partial class PrestigeController
{
    private static readonly Colour Blue = new(0, 0, 255), Red = new(255, 0, 0), Green = new(0, 128, 0);

    private void AddCheats()
    {
        // The selector writes to this captured local, which the button reads when pressed; with
        // nothing chosen it restarts the current tier.
        int selected = CurrentTier;
        string[] tiers = [.. _data.Locations.Where(tier => tier.LocationTier <= MAX_PRESTIGE).Select(static tier => Text(tier.LocationTier))];
        _cheats.RegisterTab(new CheatTab("City level",
            new ButtonCheatItem("Reset to selected", () => ChangeToLevel(selected), Blue),
            new SelectorCheatItem("City index", tiers, option => selected = int.Parse(option, CultureInfo.InvariantCulture), Text(selected)),
            new ButtonCheatItem("Full Reset", FullReset, Red)));
        _cheats.RegisterTab(new CheatTab("Shop",
            new ButtonCheatItem("Buy Expert", EnableMarketingExpert, Green),
            new ButtonCheatItem("Fire Expert", CancelMarketingExpert, Green)));
    }

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
