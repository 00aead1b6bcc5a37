using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A slicer or a temperer: a crane reaches over the loaders' track to the stack of the machine before it.</summary>
public abstract class CraneFedManufacturerView : ManufacturerView
{
    [SceneData] private protected ManufacturerCrane _crane = null!;

    /// <summary>The colour of what it makes now; null when it has none.</summary>
    public Colour? CurrentColor => CurrentGrade?.CurrentColor.col is { A: > 0 } colour ? colour : default(Colour?);

    /// <summary>What the crane carries.</summary>
    private protected abstract string Cargo { get; }

    /// <inheritdoc cref="ManufacturerCrane.TakeProduct"/>
    public void TakeProduct(Pose? product, Action onGrabbed, Action onLoaded) => _crane.TakeProduct(product, onGrabbed, onLoaded);

    private protected override void BuildIntake() => _crane = ManufacturerCrane.Build(Add("crane", _building, new(Strip, 0, 0)), Cargo, ProduceScale);
}
