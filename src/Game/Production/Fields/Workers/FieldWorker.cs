using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Walks to a bush, works there for a while, and is free for the next one.</summary>
public abstract class FieldWorker(FieldWorkerMoving view, float lastSessionRemainingTime)
{
    private const float None = -1;

    private PickerState _pickerState = PickerState.OutOfWork;
    private Deadline _workingEnd;
    private BerryFree? _berryFreeEvent;

    /// <summary>Hears of work that is done. False when its result stays at the bush.</summary>
    public delegate bool BerryFree(IBush bush);

    /// <summary>Work is done and to be paid; tells who did it and where he stands.</summary>
    public event Action<FieldWorker, Vector3>? RewardAfterWork;

    /// <summary>Where he works or has worked last.</summary>
    public IBush? CurrentBush { get; private set; }

    public bool IsOutOfWork => _pickerState == PickerState.OutOfWork;

    /// <summary>Sends him to a bush. False when he has other work, or cannot go there.</summary>
    public bool SetBerryBush(IBush bush, BerryFree onDone)
    {
        if (!IsOutOfWork) return false;
        CurrentBush = bush;
        _berryFreeEvent = onDone;
        _pickerState = PickerState.Moving;
        bush.SetParameters(BerryBushesParameters.Reserved);
        var place = bush.BerryBushView;
        if (view.SetDestination(PlaceAt(place), BeginWork, place.Pose, Math.Max(SlowestWalk, WorkAt(bush).Speed))) return true;

        _pickerState = PickerState.OutOfWork;
        bush.SetParameters(BerryBushesParameters.Free);
        return false;
    }

    /// <summary>Called every physics step.</summary>
    public void Working()
    {
        if (_pickerState != PickerState.Working) return;
        if (_workingEnd.IsOver) EndWork(CurrentBush!);
        else if (_workingEnd.SecondsLeft < 1) view.AnimationBackOff();
    }

    public FieldWorkerSnapshot GetSnapshot()
    {
        var at = view.Pose.Position;
        return new FieldWorkerSnapshot
        {
            PositionX = at.X,
            PositionY = at.Y,
            PositionZ = at.Z,
            RemainingWorkTime = _pickerState == PickerState.Working ? Math.Max((int)_workingEnd.SecondsLeft, 0) : None,
            BushFieldID = IsOutOfWork ? -1 : CurrentBush!.FieldId,
            BushID = IsOutOfWork ? -1 : CurrentBush!.Id,
        };
    }

    /// <summary>His work is never shown slower than this.</summary>
    protected virtual float SlowestWalk => 1;

    protected abstract Pose PlaceAt(BushView bush);

    /// <summary>How long he needs for a bush, and how much faster that is than usual.</summary>
    protected abstract (float Seconds, float Speed) WorkAt(IBush bush);

    protected virtual void ShowWork(BushView bush, bool value) { }

    private void BeginWork()
    {
        var (seconds, speed) = WorkAt(CurrentBush!);
        view.AnimationWork(speed);
        // What was left to do when the game ended counts for the first bush, in whole seconds.
        _workingEnd = Deadline.In(lastSessionRemainingTime > 0 ? Math.Min(lastSessionRemainingTime, (int)seconds) : seconds);
        lastSessionRemainingTime = None;
        _pickerState = PickerState.Working;
        CurrentBush!.SetParameters(BerryBushesParameters.Employed);
        ShowWork(CurrentBush.BerryBushView, true);
    }

    private void EndWork(IBush bush)
    {
        bool delivered = _berryFreeEvent!(bush);
        _pickerState = PickerState.OutOfWork;
        bush.SetParameters(delivered ? BerryBushesParameters.Free : BerryBushesParameters.AwaitingUnload);
        bush.BerryBushView.SetBerryBoxActive(!delivered);
        RewardAfterWork?.Invoke(this, view.Pose.Position);
        view.AnimationIdle();
        ShowWork(bush.BerryBushView, false);
    }
}
