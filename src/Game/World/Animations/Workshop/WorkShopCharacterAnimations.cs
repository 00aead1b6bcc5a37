using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A builder of the workshop, who comes with the first stage and is hidden once they have left.</summary>
public sealed class WorkShopCharacterAnimations : Component
{
    private const string Leaving = "remove";

    private bool _isDisapearing;

    /// <summary>Does nothing for a figure that is there already, since a stage may be shown many times.</summary>
    public void Appear()
    {
        if (Object.ActiveSelf && !_isDisapearing) return;
        _isDisapearing = false;
        Object.SetActive(true);
        Get<Animator>()!.ResetTrigger(Leaving);
        Get<Animator>()!.SetTrigger("building");
    }

    public void Disappear()
    {
        if (!Object.ActiveInScene || _isDisapearing) return;
        _isDisapearing = true;
        Get<Animator>()!.SetTrigger(Leaving);
    }

    protected override void OnDisable() => _isDisapearing = false;

    protected override void OnFrame()
    {
        var animator = Get<Animator>()!;
        if (!_isDisapearing || animator.State != Leaving || animator.Progress < .99) return;
        Object.SetActive(false);
    }
}
