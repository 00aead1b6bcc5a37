namespace Velmora.Game;

/// <summary>The short time in which orders follow without a pause, and their loaders drive twice as fast.</summary>
internal sealed class SuddenSale(DbValue<GameTimestamp?> end)
{
    [Inject] private ISpeedMod _speedMod = null!;

    public bool IsActive => end.Value is { } time && time.IsAfter(GameTime.Now);

    public void Start(float seconds) => SetEnd(GameTime.Now.AddSeconds(seconds));

    public void Stop() => SetEnd(null);

    public void Tick()
    {
        if (end.Value is not null && !IsActive) Stop();
    }

    private void SetEnd(GameTimestamp? time)
    {
        end.Save(time);
        _speedMod.InvokeOnSpeedModChange();
    }
}
