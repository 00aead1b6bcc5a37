namespace Velmora.Game;

/// <summary>Keeps the clock's memory in the save. It gets the save before all others, who then ask what is over.</summary>
public sealed class ClockKeeper : IDatabaseUser, ISavable
{
    private DbValue<GameTimestamp?> _setBackTo = null!;
    private DbValue<List<ClockLeap>> _leaps = null!;

    public void AcquireDatabase(IDataBase db)
    {
        _setBackTo = new(db, "clock.setBackTo", null, SaveType.CityIndependent);
        _leaps = new(db, "clock.leaps", [], SaveType.CityIndependent);
        if (GameTime.Memory is null)
        {
            var latest = db.GetValue<GameTimestamp?>(GameController.LastVisitKey, null, SaveType.CityIndependent);
            GameTime.Remember(new(latest, _leaps.Value) { SetBackTo = _setBackTo.Value });
        }
        Save();
    }

    public void Save()
    {
        var memory = GameTime.Memory!;
        _leaps.Save(memory.Leaps);
        _setBackTo.Save(memory.SetBackTo);
    }

    /// <summary>Time goes on through all tiers.</summary>
    public void Reset() { }
}
