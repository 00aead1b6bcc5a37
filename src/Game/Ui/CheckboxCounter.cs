using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Counts in boxes that are ticked one after another.</summary>
public sealed class CheckboxCounter : Component, ILayout
{
    private readonly List<Area> _ticks = [];
    private Area _row = null!;

    public void Build(Area area) => _row = area.AsRow(18, align: TextAlign.Middle);

    public void Init(int count)
    {
        for (int i = 0; i < count; i++) _ticks.Add(AddBox());
    }

    public void UpdateCheckboxes(int ticked)
    {
        for (int i = 0; i < _ticks.Count; i++) _ticks[i].Object.SetActive(i < ticked);
    }

    private Area AddBox()
    {
        const float Size = 92;
        var tick = _row.Plate("tile/white").Sized(Size, Size).Box("tick").Inset();
        tick.Icon("sign/tick", Size * .8f).At(0, 0, from: Corner.Middle);
        return tick;
    }
}
