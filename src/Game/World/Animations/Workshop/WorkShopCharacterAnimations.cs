using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A builder of the workshop, who comes with the first stage and is hidden once they have left.</summary>
public sealed class WorkShopCharacterAnimations : Component
{
    private const string Leaving = "remove";

    private bool _isDisapearing;

    public void Appear()
    {
        _isDisapearing = false;
        Get<Animator>()!.SetTrigger("building");
    }

    public void Disappear()
    {
        if (!Object.ActiveInScene) return;
        _isDisapearing = true;
        Get<Animator>()!.SetTrigger(Leaving);
    }

    protected override void OnFrame()
    {
        var animator = Get<Animator>()!;
        if (!_isDisapearing || animator.State != Leaving || animator.Progress < .99) return;
        _isDisapearing = false;
        Object.SetActive(false);
    }
}
