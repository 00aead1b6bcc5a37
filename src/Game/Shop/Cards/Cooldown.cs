using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Counts down in the place of a button, which comes back when the time is up.</summary>
internal sealed class Cooldown : Component, ILayout
{
    private TimerTag _timer = null!;
    private GameTimestamp? _endTime;

    public Component Button { private get; set; } = null!;

    public bool IsRunning => _endTime is not null;

    public void Build(Area area) => _timer = area.Inset().TimerTag().At(0, 0, from: Corner.Middle).Hidden();

    /// <summary>Null ends it.</summary>
    public void SetEndTime(GameTimestamp? end)
    {
        _endTime = end;
        Follow();
    }

    protected override void OnFrame()
    {
        if (IsRunning) Follow();
    }

    private void Follow()
    {
        if (_endTime is { } end && GameTime.Now.IsBefore(end)) _timer.Show(GameTime.Now.SecondsUntil(end));
        else _endTime = null;
        _timer.Object.SetActive(IsRunning);
        Button.Object.SetActive(!IsRunning);
    }
}
