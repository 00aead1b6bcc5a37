using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Everybody who does the same work in the fields. They share one level.</summary>
public abstract class BrigadesController<T>(FieldWorkerData data) : IBrigade where T : FieldWorker
{
    private Func<SceneObject> _makeBody = null!;
    private Action<FieldWorker, Vector3> _afterWorkCallback = null!;

    public int Level { get; private set; } = 1;

    /// <summary>In the order in which they were hired.</summary>
    public List<T> FieldsBrigades { get; } = [];

    public int Count => FieldsBrigades.Count;

    public bool IsMaxLevel => Level >= data.MaxLevel;

    /// <summary>Only below the highest level.</summary>
    public double UpgradePrice => data.Level(Level + 1).LevelCost;

    public double IncomePerMinute => Row.IncomePerMinute * IncomeMod;

    /// <summary>For each bush.</summary>
    public double IncomeAfterWork => Row.IncomePerBush * IncomeMod;

    public abstract float WorkingTime { get; }

    protected FieldWorkerParametersData Row => data.Level(Level);

    protected abstract double IncomeMod { get; }

    /// <param name="makeBody">Makes a new worker where all of them come from.</param>
    /// <param name="afterWorkCallback">Pays them.</param>
    /// <param name="saved">Who worked here before.</param>
    public void Init(Func<SceneObject> makeBody, Action<FieldWorker, Vector3> afterWorkCallback, FieldsWorkersSnapshots? saved)
    {
        (_makeBody, _afterWorkCallback) = (makeBody, afterWorkCallback);
        Level = Math.Max(saved?.Level ?? 1, 1);
        foreach (var worker in saved?.Snapshots ?? []) BuyBrigade(worker);
    }

    /// <summary>Hires one more.</summary>
    public void BuyBrigade(FieldWorkerSnapshot? saved = null)
    {
        var body = _makeBody();
        if (saved is not null) (body.Pose.Position, body.Pose.Rotation) = (new(saved.PositionX, saved.PositionY, saved.PositionZ), Quaternion.Identity);
        var worker = Make(body.Get<FieldWorkerMoving>()!, saved?.RemainingWorkTime ?? -1);
        worker.RewardAfterWork += _afterWorkCallback;
        FieldsBrigades.Add(worker);
    }

    public void Upgrade() => Level++;

    /// <summary>Sends the first who has nothing to do and can go there. When nobody can, nothing happens.</summary>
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
