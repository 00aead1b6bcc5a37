using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One reward of the track; while it is open, a click takes it.</summary>
public sealed class RewardItemBP : Component, ILayout
{
    public const float Width = 168, Height = 214;

    private RewardTile _tile = null!;
    private Sign _badge = null!, _time = null!;
    private PassSide? _shown;

    public Button Button { get; private set; } = null!;

    public void Build(Area area)
    {
        area.Sized(Width, Height);
        _tile = area.RewardTile(Width).Inset();
        _time = _tile.Get<Area>()!.Plaque(textSize: TextSize.Small).At(-8, -14);
        _badge = area.Badge();
        Button = area.AsButton();
    }

    public void Show(PassSide side)
    {
        if (side == _shown) return;
        _shown = side;
        bool isOpen = side.State == PassRewardState.Open;
        Button.Interactable = isOpen;
        _badge.Object.SetActive(isOpen);
        _tile.Object.SetActive(side.State != PassRewardState.Empty);
        if (side.State == PassRewardState.Empty) return;
        var state = side.State switch { PassRewardState.Open => PrizeState.Next, PassRewardState.Taken => PrizeState.Taken, _ => PrizeState.Locked };

        // The corner in which a tile has its tag is taken by the lock.
        _tile.Show(side.Prize with { Tag = default }, state);
        _time.Say(side.Prize.Tag);
    }
}
