namespace Velmora.Game;

/// <summary>Keeps the clock's memory in the save. It gets the save before all others, who then ask what is over.</summary>
public sealed class ClockKeeper : IDatabaseUser, ISavable
{
    private DbValue<GameTimestamp?> _setBackTo = null!, _leapFrom = null!, _leapTo = null!;

    public void AcquireDatabase(IDataBase db)
    {
        DbValue<GameTimestamp?> Cell(string key) => new(db, key, null, SaveType.CityIndependent);
        (_setBackTo, _leapFrom, _leapTo) = (Cell("clock.setBackTo"), Cell("clock.leapFrom"), Cell("clock.leapTo"));
        if (GameTime.Memory is null)
        {
            var latest = Cell(GameController.LastVisitKey).Value;
            GameTime.Remember(new(latest) { SetBackTo = _setBackTo.Value, LeapFrom = _leapFrom.Value, LeapTo = _leapTo.Value });
        }
        Save();
    }

    public void Save()
    {
        var memory = GameTime.Memory!;
        _leapFrom.SaveWithNext(memory.LeapFrom);
        _leapTo.SaveWithNext(memory.LeapTo);
        _setBackTo.Save(memory.SetBackTo);
    }

    /// <summary>Time goes on through all tiers.</summary>
    public void Reset() { }
}
