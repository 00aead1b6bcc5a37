using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One place in the column of boosters. It pops up and shrinks away; while its booster runs it counts down and takes no clicks.</summary>
internal sealed class SideOfferEntry(Booster view, Phrase caption)
{
    private const string Appear = "appear", Hide = "hide";
    private const int HideMilliseconds = 300;

    private static readonly AnimatorPlan Motion = new AnimatorPlan()
        .State(Appear, new Clip(Appear, .3).With(Ease.InOut).Scale((0, .4), (.2, 1.1), (.3, 1)))
        .State(Hide, new Clip(Hide, .3).With(Ease.InOut).Scale((0, 1), (.1, 1.1), (.3, .1)));

    private readonly Animator _animator = view.Object.Add(new Animator { Plan = Motion });
    private int? _shownSeconds;

    public Booster View => view;

    public bool Enabled { get; private set; }

    public bool IsRunning { get; private set; }

    public void SetEnabled(bool value)
    {
        Enabled = value;
        if (value) PopUp();
        else if (view.Object.ActiveInScene) ShrinkAway();
        else view.Object.SetActive(false);
    }

    public void SetActivatedState(bool isRunning)
    {
        IsRunning = isRunning;
        _shownSeconds = null;
        if (!isRunning) view.Caption.Say(caption);
    }

    public void ShowTime(float left, float full)
    {
        view.ShowTime(full > 0 ? Math.Clamp(left / full, 0, 1) : 0);
        int seconds = (int)MathF.Ceiling(left);
        if (!IsRunning || seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        view.Caption.Say(Phrase.Time(seconds, TimeFormatter.TimeType.Minutes));
    }

    private void PopUp()
    {
        view.Object.SetActive(true);
        _animator.Play(Appear);
    }

    private async void ShrinkAway()
    {
        _animator.Play(Hide);
        await Host.Delay(HideMilliseconds, view);
        view.Object.SetActive(Enabled);
    }
}
