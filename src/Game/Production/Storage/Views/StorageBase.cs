using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A store as it is seen: places that fill up in their order, and the crane that serves them.</summary>
public abstract class StorageBase : Component
{
    /// <summary>The places, in the order in which they are filled.</summary>
    [SceneData] public List<SceneObject> _item = [];

    [SceneData] public CraneBase _craneMoving = null!;
    [SceneData] public CityAudioSource AudioSource = null!;

    /// <summary>How many places are in use; may be more than there are.</summary>
    protected int _currentIndex;

    /// <summary>Where a vehicle stands under the crane.</summary>
    public Pose Transport => _craneMoving.Transport;

    /// <summary>What lies here.</summary>
    protected virtual ProducePoolType Produce => ProducePoolType.BerryBox;

    /// <param name="vehicle">None when it comes another way.</param>
    public abstract void AddCargoFrom(ICargoTransporter? vehicle);

    public abstract void RemoveCargoTo(ICargoTransporter vehicle);

    /// <summary>Shows so many at once.</summary>
    public virtual void SetBoxesCount(int count, ICargoTransporter? vehicle)
    {
        _currentIndex = count;
        Check();
        foreach (var holder in _item)
            if (holder.ActiveInScene) Fill(holder);
    }

    protected override void OnCreate() => _item.SetActiveAll(false);

    protected void Fill(SceneObject holder) => ProducePoolController.Instance.AddToStorage(Produce, holder);

    /// <summary>Shows the places in use and no others.</summary>
    protected void Check()
    {
        for (int i = 0; i < _item.Count; i++) _item[i].SetActive(i < _currentIndex);
    }
}
