using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A row of equal signs, of which the first few are lit.</summary>
internal sealed class WorkshopGosSetter
{
    private const float Dim = .35f;

    private readonly Area _row;
    private readonly Image[] _signs;

    private WorkshopGosSetter(Area area, string icon, int count, float size)
    {
        _row = area.Row(2);
        _signs = [.. Enumerable.Range(0, count).Select(_ => _row.Icon(icon, size))];
    }

    /// <summary>How grand a blueprint is, and a hint at what that means.</summary>
    public static WorkshopGosSetter Stars(Area area, float size = 48) =>
        new WorkshopGosSetter(area, "sign/star", 3, size).Explain("tooltip.stars.workshop", size);

    /// <summary>How well a blueprint pays, and a hint that says so.</summary>
    public static WorkshopGosSetter Coins(Area area, float size = 48) =>
        new WorkshopGosSetter(area, "currency/soft", 5, size).Explain("tooltip.coins.workshop", size);

    /// <summary>The amount is a secret.</summary>
    public void Hide() => _row.Hidden();

    public void SetAmount(int count)
    {
        _row.SetActiveOptimize(true);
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

    private WorkshopGosSetter Explain(string key, float size)
    {
        _row.Info(key, size);
        return this;
    }
}
