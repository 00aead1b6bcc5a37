using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>The greeting as a player uses it.</summary>
internal sealed class PlayedDialog(TestHost host)
{
    private readonly WelcomeDialogView window = (WelcomeDialogView)ViewHolder.GetView<WelcomeDialogViewBase>()!;

    /// <summary>As the window writes it; null while it is closed.</summary>
    public string? Offered => window.Activated ? window.Object.GetAllBelow<TextLabel>().First(static label => label.Object.Name == "amount").Text : null;

    public void Accept() => Press("collect.back.window");

    public void WatchAdvert()
    {
        Press("get2.back.window");
        host.StepUntil(static () => !ViewHolder.AdActive);
    }

    public void PayCrystals() => Press("get3.back.window");

    public void Close() => window.Close();

    public void ForbidOpen(bool status) => window.ForbidOpen(status);

    private void Press(string key) => host.Click(window.ButtonSaying(key));
}
