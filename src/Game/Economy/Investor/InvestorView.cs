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
        Get<Animator>()!.SetTrigger(ArriveTrigger);
    }

    public void Depart(bool isOfferAccepted)
    {
        var animator = Get<Animator>()!;
        animator.Set(Happy, isOfferAccepted);
        animator.SetTrigger(DepartTrigger);
    }

    private void EndArrival() => _onArrive?.Invoke();

    private void EndDeparture() => _model.SetActive(false);
}
