using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A temperer, which works in the colour of the slice that it has taken in.</summary>
public sealed class PanelTemperingManufacturerView : CraneFedManufacturerView
{
    /// <summary>Its one entry is shared with the models.</summary>
    private readonly ShaderColorAnimation[] _colors = new ShaderColorAnimation[1];

    private protected override string Cargo => "produce/slice.plain";

    /// <param name="colour">Clear for a slice that has none.</param>
    public void SetProductColor(ProductType type, Colour colour)
    {
        _colors[0] = new(colour, 0);
        _crane.Paint(colour.A == 0 ? null : FinishedProductStorageItemView.GetMaterial(type, colour, null));
    }

    protected override void Prepare(FactoryAnimation grade) => grade.SetColors(_colors);
}
