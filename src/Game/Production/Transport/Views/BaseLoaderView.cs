using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A vehicle with places for boxes or capsules.</summary>
public abstract class BaseLoaderView : TransportViewBase, ICargoTransporter
{
    /// <summary>Seconds for the last bit under a crane.</summary>
    private const double SlideTime = .2;

    /// <summary>The places, in the order in which they are loaded.</summary>
    [SceneData] internal List<SceneObject> _cargo = [];

    [SceneData] internal ProducePoolType _cargoType;

    public int LoadedCount { get; private set; }

    /// <summary>The last place when there are not so many.</summary>
    public Pose GetCargoPosition(int placeID)
    {
        if (placeID >= _cargo.Count) Journal.Error($"Invalid place ID: {placeID}");
        return _cargo[Math.Min(placeID, _cargo.Count - 1)].Pose;
    }

    public void AddCargo() => AddCargoAtPlace(LoadedCount);

    public void AddCargoAtPlace(int placeID)
    {
        if (placeID >= _cargo.Count)
        {
            Journal.Error("tried to load cargo to full car");
            return;
        }
        ShowPlace(placeID, true);
        Bounce();
        OnCargoAdded(_cargo[placeID]);
    }

    public void RemoveCargo() => RemoveCargoFromPlace(LoadedCount - 1);

    public void RemoveCargoFromPlace(int placeID)
    {
        if (placeID < 0) Journal.Error("tried to unload nonexistent cargo");
        else ShowPlace(placeID, false);
    }

    public override void SetLoadCount(int count)
    {
        for (int i = 0; i < _cargo.Count; i++) ShowPlace(i, i < count);
    }

    /// <summary>Drives the last bit, to where a crane reaches it. A bay may be entered from either end.</summary>
    public void SetPositionUnderFieldCrane(Pose transportPoint)
    {
        var along = transportPoint.Forward;
        if (Vector3.Dot(along, Pose.Forward) < 0) along = -along;
        Pose.MoveTo(transportPoint.Position, SlideTime);
        Pose.TurnTo(Turn.ToAngles(Turn.Along(along)), SlideTime);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        SetLoadCount(0);
    }

    protected virtual void OnCargoAdded(SceneObject place) { }

    private void ShowPlace(int placeID, bool isLoaded)
    {
        var place = _cargo[placeID];
        place.SetActive(isLoaded);
        if (isLoaded) ProducePoolController.Instance.AddToStorage(_cargoType, place);
        LoadedCount = _cargo.Count(static any => any.ActiveSelf);
        ShowEmpty(LoadedCount == 0);
    }
}
