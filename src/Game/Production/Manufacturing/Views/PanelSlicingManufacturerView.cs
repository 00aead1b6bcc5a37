using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A slicer, whose cuts each come in one of the factory's flavours.</summary>
public sealed class PanelSlicingManufacturerView : CraneFedManufacturerView
{
    private readonly List<ShaderColorAnimation> _colors = [new("FF5C8A", 0), new("FFC53D", 0), new("4FD6B8", 0), new("B383FF", 0), new("5DB8FF", 0)];
    private Action? _onCut;

    private protected override string Cargo => "produce/panel";

    /// <summary>Is called at the end of each cut, whichever grade makes it.</summary>
    public void SetAnimationClipEndCallback(Action callback) => _onCut = callback;

    protected override void Prepare(FactoryAnimation grade)
    {
        grade.SetColors(_colors);
        grade.SetClipEndCallback(() => _onCut?.Invoke());
    }
}
