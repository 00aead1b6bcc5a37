using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One step of the week's offer: its rewards one above the other, and its button. Those of a later step are grey.</summary>
public sealed class WeekOfferItem : Component, ILayout
{
    public const float Height = 548;

    private const float TileWidth = 160, ButtonHeight = 108;

    private Area _glow = null!, _card = null!;
    private RewardTile[] _tiles = [];

    public StepButtons Buttons { get; private set; } = null!;

    public void Build(Area area)
    {
        _glow = area.Glow().Inset(bottom: -8);
        _card = area.Card().Inset();
        var rewards = _card.Box("rewards").AsColumn(Gap.Medium).Inset(0, Gap.Medium, 0, ButtonHeight + Gap.Wide);
        _tiles = [rewards.Centred().RewardTile(TileWidth), rewards.Centred().RewardTile(TileWidth)];
        Buttons = StepButtons.In(_card.Box("buttons").Across(Gap.Tight, Gap.Small, Gap.Tight, ButtonHeight, Corner.Bottom), ButtonSize.Small);
    }

    public void Show(OfferStep step, StepState state)
    {
        _glow.Object.SetActive(state == StepState.Current);
        _card.Recolour(state switch { StepState.Current => Tint.Yellow, StepState.Done => Tint.Grey, _ => Tint.White });
        Buttons.Show(step, state);
        for (int i = 0; i < _tiles.Length; i++)
        {
            _tiles[i].Object.Parent!.SetActive(i < step.Prizes.Count);
            if (i >= step.Prizes.Count) continue;
            _tiles[i].Show(state == StepState.Ahead ? step.Prizes[i] with { Rarity = Rarity.Common } : step.Prizes[i]);
            _tiles[i].Icon.Material = state == StepState.Ahead ? Extensions.GrayscaleMat : null;
        }
    }
}
