namespace Velmora.Game;

/// <summary>The people in the fields who do the same work.</summary>
public interface IBrigade
{
    int Count { get; }

    /// <summary>What the whole brigade brings in, however many people it has.</summary>
    double IncomePerMinute { get; }

    /// <summary>Seconds for a bush.</summary>
    float WorkingTime { get; }
}
