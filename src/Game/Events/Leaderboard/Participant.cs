namespace Velmora.Game;

/// <summary>One row of the leaderboard: a rival or the player.</summary>
public sealed class Participant(string name, double soft, string? avatarId)
{
    public string Name { get; } = name;

    public string? AvatarId { get; set; } = avatarId;

    public double Soft { get; set; } = soft;

    /// <summary>0 until it is first known.</summary>
    public int Rank { get; set; }

    public bool IsChosenOne { get; set; }

    public string? DebugInfo { get; set; }
}
