using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The investor in front of the office. He is hidden while he is away.</summary>
public sealed partial class InvestorView : Component
{
    private static readonly int ArriveTrigger = Animator.Id("arrive"), DepartTrigger = Animator.Id("depart"), Happy = Animator.Id("happy");

    private Action? _onArrive;

    /// <summary>Called when he has come to his place.</summary>
    public void SetOnArriveCallback(Action callback) => _onArrive = callback;

    public void Arrive()
    {
        _model.SetActive(true);
        _host.SetInvestor(true);
        Get<Animator>()!.SetTrigger(ArriveTrigger);
    }

    public void Depart(bool isOfferAccepted)
    {
        var animator = Get<Animator>()!;
        animator.Set(Happy, isOfferAccepted);
        animator.SetTrigger(DepartTrigger);
        _host.GetMoney(isOfferAccepted);
    }

    protected override void OnCreate()
    {
        var clips = Get<InvestorAnimationsCallbackReceiver>()!;
        clips.OnArriveAnimationEnd += () => _onArrive?.Invoke();
        clips.OnDepartAnimationEnd += () => _model.SetActive(false);
    }
}
