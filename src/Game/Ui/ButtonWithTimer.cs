using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A button that cannot be pressed before a moment has come, and counts down to it.</summary>
public sealed class ButtonWithTimer : Component, ILayout
{
    private Button _button = null!;
    private Image _reconnectIcon = null!;
    private TextLabel _text = null!;
    private Action? _onCooldownEnd;
    private long? _shownSeconds;

    /// <summary>When the countdown ends; null while none runs.</summary>
    public GameTimestamp? EndTime { get; private set; }

    public void Build(Area area)
    {
        _button = area.Button("", Tint.Yellow, "line/clock", textSize: 38, iconSize: 40).Inset();
        var look = _button.Get<ButtonLook>()!;
        _reconnectIcon = look.Icon!;
        _text = look.Label;
    }

    public void Init(int id, GameTimestamp? endTime, Action<int> onClickListener, Action cooldownEnd)
    {
        (EndTime, _onCooldownEnd) = (endTime, cooldownEnd);
        _reconnectIcon.Object.SetActive(false);
        _button.Clicked.Add(() => onClickListener(id));
        if (_button.Interactable) _text.Say("get.UI");
    }

    public void SetEndTime(GameTimestamp? endTime)
    {
        EndTime = endTime;
        if (endTime is null) Open();
        OnFrame();
    }

    protected override void OnFrame()
    {
        if (EndTime is not { } end) return;
        if (GameTime.Now.IsBefore(end))
        {
            _button.Interactable = false;
            ShowTime(GameTime.Now.SecondsUntil(end));
            _reconnectIcon.SetActiveOptimize(true);
            return;
        }
        EndTime = null;
        Open();
        _onCooldownEnd?.Invoke();
    }

    private void ShowTime(long seconds)
    {
        if (seconds != _shownSeconds) _text.Say(Phrase.Time(seconds, TimeFormatter.TimeType.Hours, units: 3));
        _shownSeconds = seconds;
    }

    private void Open()
    {
        _button.Interactable = true;
        _shownSeconds = null;
        _text.Say("get.UI");
        _reconnectIcon.SetActiveOptimize(false);
    }
}
