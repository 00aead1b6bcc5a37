namespace Velmora.Game;

/// <summary>Opens the special delivery, and shows how near the prize of its level is.</summary>
public sealed class ActivateSpecialDeliveryButton : ButtonWithAttentionSticker
{
    private Bar _bar = null!;
    private int _current, _maximum;

    public override void Initialize()
    {
        base.Initialize();
        _bar = Get<HudTile>()!.AddBar(Tint.Green);
        RegularAnimatorCheck(() => _maximum > 0 && _current >= _maximum);
    }

    public void SetStageValues(int current, int maximum)
    {
        (_current, _maximum) = (current, maximum);
        Caption.Text = $"{current}/{maximum}";
        _bar.Show(Math.Min(1, (float)current / maximum));
    }
}
