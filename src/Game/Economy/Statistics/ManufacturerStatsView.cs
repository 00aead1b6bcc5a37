using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What one machine earns; one that does not work is grey.</summary>
public sealed partial class ManufacturerStatsView : Component
{
    /// <summary>The figures that it shows.</summary>
    public ManufacturerStats? Stats { get; private set; }

    public void Show(ManufacturerStats stats, string income, string productionTime) => (Stats, _income.Text, _prodTime.Text) = (stats, income, productionTime);

    public void SetActive(bool value)
    {
        _tile.Recolour(value ? Tint.White : Tint.Grey);
        _image.SetGrayscale(!value);
        _image.SetTintAlpha(value ? 1 : .5f);
        _prodTime.Object.SetActive(value);
        if (!value) Mark.Disable();
    }
}
