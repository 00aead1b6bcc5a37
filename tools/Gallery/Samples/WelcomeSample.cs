/*
 * Gives the welcome dialog fixed, already formatted texts; 3h 20m of 4h is 200 of 240 minutes,
 * hence the .83.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The greeting after an afternoon away.</summary>
internal static class WelcomeSample
{
    public static void Fill(WelcomeDialogView window)
    {
        window.SetReceivedCurrency("1.86M");
        window.SetTime("Your factory worked for 3h 20m", .83f, "3h 20m / 4h");
        window.SetX3Price("<sprite=1>90");
        window.SetBuyManagerPrice("$2.99");
        window.SetVipOfferSale("−40%", "<sprite=0> 1d 6h");
    }
}
