/*
 * Shows the pig bank on its HUD tile. The controller calls Show with a new state whenever the bank
 * changes, and UpdateTimerText every second while a full bank waits. Initialize must come first,
 * since it creates the bar and the level sign.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Opens the pig bank; it shows how full that is, and then how long it waits.</summary>
public sealed class ActivatePigBankPanelButton : ButtonWithAttentionSticker
{
    private Image _ground = null!;
    private Sign _level = null!;
    private Bar _bar = null!;

    public override void Initialize()
    {
        base.Initialize();
        var face = Get<HudTile>()!.Face;
        _ground = face.Get<Image>()!;
        _bar = Get<HudTile>()!.AddBar(Tint.Blue).Hidden();
        _level = face.Plaque(textSize: TextSize.Small).At(-Gap.Tight, -Gap.Tight);
        AttentionSticker.At(-10, 38, from: Corner.TopRight); // below the level
    }

    public void Show(PigBankState bank)
    {
        _ground.Sprite = Sprites.Get(bank.IsVip ? "tile/violet" : "hud/tile");
        _level.Say(bank.Levels is { } levels ? Phrase.Of("lvl.progress.builds", levels.Level) : default);
        _bar.Object.SetActive(!bank.IsWaiting);
        _bar.Show(bank.Share);
        ShowSticker(bank.IsWaiting);
        // A waiting bank leaves the caption alone, because UpdateTimerText writes the time left
        // there.
        if (!bank.IsWaiting) Caption.Text = $"{bank.Collected}/{bank.Capacity}";
    }

    public void UpdateTimerText(long seconds) => Caption.Say(Phrase.Time(seconds));
}
