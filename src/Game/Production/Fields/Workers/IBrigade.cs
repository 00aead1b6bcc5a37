namespace Velmora.Game;

/// <summary>The people in the fields who do the same work.</summary>
public interface IBrigade
{
    int Count { get; }

    /// <summary>What the whole brigade brings in, however many people it has.</summary>
    double IncomePerMinute { get; }

    /// <summary>Seconds for a bush.</summary>
    float WorkingTime { get; }

    /// <summary>There is somebody to hire, or something to learn.</summary>
    bool CanImprove { get; }

    /// <summary>The cheaper of the two; null when there is neither.</summary>
    Remedy? Cheapest { get; }
}
