using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A manager on a machine's sheet, with the cards collected for the next level.</summary>
public sealed class ManagerSlot : Component, ILayout
{
    private Bar _cards = null!;

    public HelperCell Cell { get; private set; } = null!;

    public void Build(Area area)
    {
        area.AsColumn(Gap.Small).Sized(HelperCell.Side).FitHeight();
        Cell = area.Add<HelperCell>();
        Cell.Get<Area>()!.SayWhenTheyCome();
        _cards = area.Bar(height: 42);
    }

    /// <param name="manager">Null hides the slot.</param>
    public void Show(HelperCard? manager)
    {
        Object.SetActive(manager is not null);
        if (manager is null) return;
        Cell.Show(manager);
        var (collected, needed) = manager.Cards;
        _cards.Tint = collected >= needed ? Tint.Green : Tint.Blue;
        _cards.Show(needed > 0 ? Math.Clamp((float)collected / needed, 0, 1) : 1);
        _cards.Label.Say(needed > 0 ? Phrase.Plain("{0}/{1}", collected, needed) : manager.IsLocked ? default : "max.builds");
    }
}
