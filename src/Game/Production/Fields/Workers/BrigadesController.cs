using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>All workers who do the same work in the fields. They share one level.</summary>
public abstract class BrigadesController<T>(WorkerTables tables) : IBrigade where T : FieldWorker
{
    public const int MaxWorkers = 15;

    /// <summary>A worker who was saved farther away, or nowhere, begins where new workers do.</summary>
    private const float FarthestFromBase = 200;

    private Func<SceneObject> _makeBody = null!;
    private Action<FieldWorker, Vector3> _afterWorkCallback = null!;

    public int Level { get; private set; } = 1;

    /// <summary>In the order in which they were hired.</summary>
    public List<T> FieldsBrigades { get; } = [];

    public int Count => FieldsBrigades.Count;

    /// <summary>No more can be hired.</summary>
    public bool IsComplete => Count >= MaxWorkers;

    /// <summary>For one more.</summary>
    public double HirePrice => tables.Prices.GetPrice(IsComplete ? 1 : Count + 1, tables.City);

    public bool IsMaxLevel => Level >= tables.Levels.MaxLevel;

    /// <summary>Only below the highest level.</summary>
    public double UpgradePrice => tables.Levels.Level(Level + 1).LevelCost;

    public double IncomePerMinute => tables.Levels.Level(Level).IncomePerMinute * IncomeMod;

    /// <summary>For each bush.</summary>
    public double IncomeAfterWork => tables.Levels.Level(Level).IncomePerBush * IncomeMod;

    public virtual float WorkingTime => tables.Levels.Level(Level).ProcessingTime;

    protected abstract double IncomeMod { get; }

    /// <param name="makeBody">Makes a new worker where all of them come from.</param>
    /// <param name="afterWorkCallback">Pays them.</param>
    /// <param name="saved">Who worked here before.</param>
    public void Init(Func<SceneObject> makeBody, Action<FieldWorker, Vector3> afterWorkCallback, FieldsWorkersSnapshots? saved)
    {
        _makeBody = makeBody;
        _afterWorkCallback = afterWorkCallback;
        Level = Math.Clamp(saved?.Level ?? 1, 1, tables.Levels.MaxLevel);
        foreach (var worker in saved?.Snapshots?.Take(MaxWorkers) ?? []) BuyBrigade(worker);
    }

    /// <summary>Hires one more.</summary>
    public void BuyBrigade(FieldWorkerSnapshot? saved = null)
    {
        var body = _makeBody();
        var place = saved is null ? body.Pose.Position : new Vector3(saved.PositionX, saved.PositionY, saved.PositionZ);
        if (Vector3.Distance(place, body.Pose.Position) < FarthestFromBase) body.Pose.Position = place;
        var worker = Make(body.Get<FieldWorkerMoving>()!, saved?.RemainingWorkTime ?? -1);
        worker.RewardAfterWork += _afterWorkCallback;
        FieldsBrigades.Add(worker);
    }

    public void Upgrade() => Level++;

    /// <summary>Sends the first who has nothing to do and can go there. When none can, nothing happens.</summary>
    public void SendToBush(IBush bush, FieldWorker.BerryFree onDone)
    {
        foreach (var worker in FieldsBrigades)
            if (worker.SetBerryBush(bush, onDone)) return;
    }

    /// <summary>Called every physics step.</summary>
    public void Work()
    {
        foreach (var worker in FieldsBrigades) worker.Working();
    }

    public FieldsWorkersSnapshots GetSnapshots() => new()
    {
        Level = Level,
        Snapshots = [.. FieldsBrigades.Select(static worker => worker.GetSnapshot())],
    };

    protected abstract T Make(FieldWorkerMoving view, float lastSessionRemainingTime);
}
