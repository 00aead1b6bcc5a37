namespace Velmora.Game;

/// <summary>What the window and the button show of the pig bank; amounts are crystals.</summary>
/// <param name="IsWaiting">It is full, and counts down until it is emptied.</param>
/// <param name="Levels">Null for the bank of one size.</param>
public sealed record PigBankState(int Collected, int Capacity, int VipCapacity, bool IsVip, bool IsWaiting, PigBankLevels? Levels)
{
    /// <summary>The least that can be taken out.</summary>
    public int OpenCount => Levels?.OpenCount ?? Capacity;

    public bool CanOpen => Collected >= OpenCount;

    public float Share => (float)Collected / Capacity;
}

/// <summary>Where a bank that grows stands.</summary>
public sealed record PigBankLevels(int Level, int MaxLevel, int OpenCount, int NextCapacity);
