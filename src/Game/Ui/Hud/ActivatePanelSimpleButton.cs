using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A button of the HUD; the feature behind it adds what a click does.</summary>
public abstract class ActivatePanelSimpleButton : ActivateButtonBase
{
    /// <summary>How often a button may begin or stop to call for attention, in milliseconds.</summary>
    private const int CheckPeriod = 1000;

    private static readonly int IsOn = Animator.Id("IsOn");

    private static readonly AnimatorPlan Calling = new AnimatorPlan()
        .State("rest", new Clip("rest", 1)).To("call", "IsOn")
        .State("call", new Clip("call", 1.4).With(Ease.InOut).On("face").Scale((0, 1), (.2, 1.09), (.4, .97), (.6, 1.04), (.8, 1), (1.4, 1)),
            loops: true).To("rest", "!IsOn");

    public bool IsInteractable => Button.Interactable;

    /// <summary>The words below its icon.</summary>
    public TextLabel Caption => Get<HudTile>()!.Caption;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void SetButtonCallback(Action callback) => Button.Clicked.Add(callback);

    public override void SetInteractable(bool value) => Button.Interactable = value;

    /// <summary>Calls for attention for as long as the condition holds.</summary>
    public async void RegularAnimatorCheck(Func<bool> condition)
    {
        var animator = Object.Add(new Animator { Plan = Calling });
        while (true)
        {
            await Host.Delay(CheckPeriod, this);
            if (Object.ActiveInScene && animator.Get(IsOn) > 0 != condition()) animator.Set(IsOn, condition());
        }
    }

    private Button Button => Get<Button>()!;
}
