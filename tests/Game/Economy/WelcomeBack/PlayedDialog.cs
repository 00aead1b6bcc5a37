using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>The greeting as a player uses it.</summary>
internal sealed class PlayedDialog(TestHost host)
{
    private readonly WelcomeDialogView window = (WelcomeDialogView)ViewHolder.GetView<WelcomeDialogViewBase>()!;

    /// <summary>As the window writes it; null while it is closed.</summary>
    public string? Offered => window.Activated ? window.Object.GetAllBelow<TextLabel>().First(static label => label.Object.Name == "amount").Text : null;

    public void Accept() => host.Click(window.Object.GetAllBelow<Button>().First(static button => button.Object.Name == "accept"));

    public void WatchAdvert()
    {
        host.Click(window.Object.GetBelow<RewardAdButton>()!);
        host.StepUntil(static () => !ViewHolder.AdActive);
    }

    public void PayCrystals() => host.Click(window.Object.GetBelow<HardMoneyButton>()!);

    public void Close() => window.Close();

    public void ForbidOpen(bool status) => window.ForbidOpen(status);
}
