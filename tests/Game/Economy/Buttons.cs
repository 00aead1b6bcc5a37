using Velmora.Engine;

namespace Velmora.Game.Tests;

internal static class Buttons
{
    /// <summary>The button in a window whose text has a key.</summary>
    public static Button ButtonSaying(this PanelBase window, string key) =>
        window.Object.GetAllBelow<Button>()
            .Single(button => button.Get<ButtonLook>()?.Label.Text.EndsWith(LocalizationController.Localize(key), StringComparison.Ordinal) == true);
}
