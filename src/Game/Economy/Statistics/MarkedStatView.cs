using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Praises the machine that earns most, and asks for help for the one that earns least.</summary>
public sealed class MarkedStatView : Component
{
    public void SetBest() => Show("highincome.statistics", Tint.Green);

    public void SetWorst() => Show("lowincome.statistics", Tint.Red);

    public void Disable() => Get<Sign>()!.Text = "";

    private void Show(string key, Tint tint)
    {
        Get<Image>()!.Sprite = Sprites.Get($"sticker/{tint.Name()}");
        Get<Sign>()!.Say(key);
    }
}
