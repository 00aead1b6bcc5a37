namespace Velmora.Engine;

/// <summary>Draws another part of the interface once more where that lies, and so in front of whatever has covered it meanwhile.</summary>
public sealed class Echo : Graphic
{
    private readonly UiPainting _painting = new();

    /// <summary>It must not hold the echo itself. Masks and groups above it do not count.</summary>
    public UiRect? Original { get; set; }

    internal override void Paint(IPainter painter, in UiSpot spot)
    {
        if (Original is { Object.ActiveInScene: true } original) _painting.Paint(original, painter);
    }
}
