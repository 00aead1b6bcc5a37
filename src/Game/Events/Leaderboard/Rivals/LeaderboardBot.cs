using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A simulated player of the leaderboard.</summary>
public sealed class LeaderboardBot
{
    private int _power;
    private float _currentMod;

    public float BaseSoft { get; init; }

    public string Name { get; init; } = "";

    public string? AvatarId { get; init; }

    public float ModMin { get; init; }

    public float ModMax { get; init; }

    public int UniqueId { get; init; }

    /// <summary>What the score is multiplied by; drawn anew with each power, and never smaller than before.</summary>
    public float GetMod(int power)
    {
        if (power != _power) (_power, _currentMod) = (power, Math.Max(_currentMod, Chance.Shared.Range(ModMin, ModMax)));
        return MathF.Min(MathF.Pow(_currentMod, power), float.MaxValue);
    }

    public LeaderboardBot Renamed(string name) => new()
    {
        Name = name, BaseSoft = BaseSoft, AvatarId = AvatarId, ModMin = ModMin,
        ModMax = ModMax, UniqueId = UniqueId, _power = _power, _currentMod = _currentMod,
    };
}
