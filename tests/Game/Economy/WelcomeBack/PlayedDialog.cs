using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>The greeting as a player uses it.</summary>
internal sealed class PlayedDialog(TestHost host)
{
    private readonly WelcomeDialogView _window = (WelcomeDialogView)ViewHolder.GetView<WelcomeDialogViewBase>()!;

    /// <summary>As the window writes it; null while it is closed.</summary>
    public string? Offered =>
        _window.Activated ? _window.Object.GetAllBelow<TextLabel>().First(static label => label.Object.Name == "amount").Text : null;

    public IEnumerable<string> Texts => _window.Object.GetAllBelow<TextLabel>().Select(static label => label.Text);

    public void Accept() => Click(_window.Object.GetAllBelow<Button>().First(static button => button.Object.Name == "accept"));

    public void WatchAdvert()
    {
        Click(_window.Object.GetBelow<RewardAdButton>()!);
        host.StepUntil(static () => !ViewHolder.AdActive);
    }

    public void PayCrystals() => Click(_window.Object.GetBelow<HardMoneyButton>()!);

    public void Close() => _window.Close();

    public void ForbidOpen(bool status) => _window.ForbidOpen(status);

    private void Click(Component button)
    {
        host.StepUntil(static () => !InputFeed.IsDeaf);
        host.Click(button);
    }
}
