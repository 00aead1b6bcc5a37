using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The truck that fetches boxes from the fields.</summary>
public sealed class BerryTruckView : BaseLoaderView, IWakeable
{
    [SceneData] internal ActivitySign _sign = null!;
    [SceneData] internal ModelView _model = null!;

    /// <summary>Each truck has a colour of its own, by its number.</summary>
    [SceneData] internal string[] _models = [];

    public override TransportType Type => TransportType.FieldToBoxesDepotTransport;

    public int Id { get; private set; }

    public float ActivityValue { get => _sign.Share; set => _sign.Share = value; }

    public void SetID(int id)
    {
        Id = id;
        _sign.SetId(id);
        _model.Model = _models[id % _models.Length];
    }

    public void SetActivityIndicator(bool visible, bool activated) => _sign.ShowGauge(visible);

    public void ShowSleepingFx(bool value) => _sign.ShowSleep(value);

    protected override void OnCargoAdded(SceneObject place) => PlaySound(AudioController.BerryBoxPlaceTrigger);
}
