namespace Velmora.Game;

/// <summary>How far the building of the workshop has come; it outlasts the site.</summary>
internal sealed class ConstructionProgress(IDataBase db)
{
    public const int Closed = 0, FirstStage = 1, SecondStage = 2, Built = 3;

    public DbValue<int> Step { get; } = new(db, "workshop.stage", Closed, SaveType.CityIndependent);

    /// <summary>Null while the builders do not work.</summary>
    public DbValue<GameTimestamp?> BuildEnd { get; } = new(db, "workshop.build_finish_timestamp", null, SaveType.CityIndependent);

    public void MoveTo(int step)
    {
        BuildEnd.Reset();
        Step.Save(step);
    }
}
