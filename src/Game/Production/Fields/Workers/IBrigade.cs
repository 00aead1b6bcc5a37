namespace Velmora.Game;

/// <summary>The people in the fields who do the same work.</summary>
public interface IBrigade
{
    int Count { get; }

    /// <summary>The same for any number of people.</summary>
    double IncomePerMinute { get; }

    /// <summary>Seconds for a bush.</summary>
    float WorkingTime { get; }
}
