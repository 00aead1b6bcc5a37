namespace Velmora.Game;

/// <summary>What is saved of the pit of syrup capsules.</summary>
public sealed class CapsuleStorageSnapshots : BaseSnapshots<CapsuleStorageSnapshot, int>;

/// <summary>One zone of the pit.</summary>
public sealed class CapsuleStorageSnapshot : BaseSnapshot<int>
{
    public int CurrentLoad;
}
