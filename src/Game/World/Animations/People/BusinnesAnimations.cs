using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One of the office's staff who passes the time, in more ways while the investor is there, and is glad of money.</summary>
public sealed class BusinnesAnimations : Component
{
    private bool _isInvestorHere;

    [field: SceneData] public int IdleCount { get; set; } = 3;

    /// <summary>Further ways to wait, for company.</summary>
    [field: SceneData] public int IdleInvestorCount { get; set; } = 2;

    public void GetMoney(bool value)
    {
        Get<Animator>()!.SetTrigger(value ? "happy" : "bye");
        _isInvestorHere = false;
    }

    public void SetInvestor(bool value) => _isInvestorHere = value;

    public void NextIdle() => Get<Animator>()!.Set("idle_state", Chance.Shared.Range(0, IdleCount + (_isInvestorHere ? IdleInvestorCount : 0)));
}
