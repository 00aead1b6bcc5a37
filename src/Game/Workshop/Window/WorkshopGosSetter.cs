using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A row of equal signs, of which the first few are lit.</summary>
internal sealed class WorkshopGosSetter
{
    private const float Dim = .35f;

    private readonly Image[] _signs;

    private WorkshopGosSetter(Area area, string icon, int count, float size)
    {
        var row = area.Row(2);
        _signs = [.. Enumerable.Range(0, count).Select(_ => row.Icon(icon, size))];
    }

    /// <summary>How grand a blueprint is.</summary>
    public static WorkshopGosSetter Stars(Area area, float size = 48) => new(area, "sign/star", 3, size);

    /// <summary>How well a blueprint pays.</summary>
    public static WorkshopGosSetter Coins(Area area) => new(area, "currency/soft", 5, 42);

    public void SetAmount(int count)
    {
        if (count > _signs.Length)
        {
            Journal.Error($"There are only {_signs.Length} gos");
            return;
        }
        foreach (var (place, sign) in _signs.Index())
        {
            sign.SetGrayscale(place >= count);
            sign.Colour = Colour.White.WithAlpha(place < count ? 1 : Dim);
        }
    }
}
