using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A store as it is seen: places that fill up in their order, and the crane that serves them.</summary>
public abstract class StorageBase : Component
{
    /// <summary>The places, in the order in which they are filled.</summary>
    [SceneData] protected List<SceneObject> _item = [];

    [SceneData] protected CraneBase _craneMoving = null!;
    [SceneData] protected CityAudioSource AudioSource = null!;

    /// <summary>How many places are in use; may be more than there are.</summary>
    protected int _currentIndex;

    /// <summary>Places whose things are given away already, and stay in sight until the crane grabs them.</summary>
    private readonly List<SceneObject> _awaitingCrane = [];

    /// <summary>Where a vehicle stands under the crane.</summary>
    public Pose Transport => _craneMoving.Transport;

    /// <summary>The crane has something to fetch or to set down.</summary>
    public bool IsCraneCarrying => _craneMoving.IsCarrying;

    /// <summary>What lies here.</summary>
    protected virtual ProducePoolType Produce => ProducePoolType.BerryBox;

    /// <summary>Shows so many at once.</summary>
    public virtual void SetBoxesCount(int count)
    {
        _currentIndex = count;
        Check();
    }

    /// <summary>The crane carries the last one to a vehicle.</summary>
    public void RemoveCargoTo(ICargoTransporter vehicle)
    {
        var holder = HolderAt(--_currentIndex);
        _awaitingCrane.Add(holder);
        _craneMoving.TakeBox(holder.Pose, vehicle, () =>
        {
            _awaitingCrane.Remove(holder);
            Check();
        });
    }

    public void ResetCrane() => _craneMoving.ResetCrane();

    protected override void OnCreate() => _item.SetActiveAll(false);

    /// <summary>The last place stands for all that there is no room for.</summary>
    protected SceneObject HolderAt(int index) => _item[Math.Clamp(index, 0, _item.Count - 1)];

    /// <summary>Shows the places in use and no others.</summary>
    protected void Check()
    {
        for (int i = 0; i < _item.Count; i++)
        {
            bool isShown = i < _currentIndex || _awaitingCrane.Contains(_item[i]);
            _item[i].SetActive(isShown);
            if (_item[i].ActiveInScene) ProducePoolController.Instance.AddToStorage(Produce, _item[i]);
        }
    }
}
