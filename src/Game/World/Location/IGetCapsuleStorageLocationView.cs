namespace Velmora.Game;

/// <summary>Finds the bays of the pit.</summary>
public interface IGetCapsuleStorageLocationView
{
    CapsuleStorageView GetCapsuleStorageView(int id);
}
