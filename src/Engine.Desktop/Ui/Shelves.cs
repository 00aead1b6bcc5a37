namespace Velmora.Engine.Desktop;

/// <summary>Finds places for rectangles in a rectangle: in rows, each as high as the first that stands in it.</summary>
internal sealed class Shelves(int width, int height)
{
    /// <summary>Pixels between neighbours, so that none shines into another when it is drawn stretched.</summary>
    public const int Gap = 1;

    /// <summary>A rectangle may stand in a row that is at most this much higher.</summary>
    private const float Waste = 1.25f;

    private readonly List<(int Top, int Height, int Used)> _rows = [];

    public bool IsEmpty => _rows.Count == 0;

    /// <summary>Rows in use, counted from the top.</summary>
    public int Filled { get; private set; }

    public (int X, int Y)? Place(int wide, int high)
    {
        if (wide > width || high > height) return null;
        int best = -1;
        for (int i = 0; i < _rows.Count; i++)
            if (_rows[i].Height >= high && _rows[i].Height <= high * Waste && _rows[i].Used + wide <= width
                && (best < 0 || _rows[i].Height < _rows[best].Height))
                best = i;
        if (best < 0)
        {
            if (Filled + high > height) return null;
            best = _rows.Count;
            _rows.Add((Filled, high, 0));
            Filled += high + Gap;
        }
        var row = _rows[best];
        _rows[best] = row with { Used = row.Used + wide + Gap };
        return (row.Used, row.Top);
    }

    public void Clear()
    {
        _rows.Clear();
        Filled = 0;
    }
}
