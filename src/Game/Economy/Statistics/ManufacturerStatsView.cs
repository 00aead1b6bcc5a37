using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What one machine earns; one that does not work is grey.</summary>
public sealed partial class ManufacturerStatsView : Component
{
    /// <summary>The figures that it shows.</summary>
    public ManufacturerStats? Stats { get; private set; }

    public void Show(ManufacturerStats stats, Phrase income, Phrase productionTime)
    {
        Stats = stats;
        _income.Say(income);
        _prodTime.Say(productionTime);
    }

    public void SetActive(bool value)
    {
        _tile.Recolour(value ? Tint.White : Tint.Grey);
        _image.SetGrayscale(!value);
        _image.SetTintAlpha(value ? 1 : .5f);
        _prodTime.Object.SetActive(value);
        if (!value) Mark.Disable();
    }
}
