using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The boxes beside a field, and the crane that loads them.</summary>
public sealed partial class FieldStorageView : StorageBase
{
    public override void AddCargoFrom(ICargoTransporter? vehicle)
    {
        try
        {
            if (_currentIndex >= 0 && _currentIndex < _item.Count)
            {
                Fill(_item[_currentIndex]);
                _item[_currentIndex].SetActive(true);
            }
            _currentIndex++;
            AudioController.CallTriggerAt("BerryBoxPlace", AudioSource);
            Check();
        }
        catch (Exception failure)
        {
            Journal.Error(failure.ToString());
        }
    }

    /// <summary>The crane hides the box when it takes it.</summary>
    public override void RemoveCargoTo(ICargoTransporter vehicle)
    {
        _currentIndex--;
        if (_currentIndex >= 0 && _currentIndex < _item.Count) _craneMoving.TakeBox(_item[_currentIndex].Pose, vehicle);
    }

    public void ResetCrane() => _craneMoving.ResetCrane();
}
