using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The templates of the workers in the fields: a picker and a waterer for each city.</summary>
public sealed class FieldWorkerDataSO : Component
{
    public const string Path = "FieldWorkers/FieldWorker";

    [SceneData] private (SceneObject Picker, SceneObject Waterer)[] _byCity = [];

    public SceneObject PickerOf(CityEventType city) => _byCity[(int)city].Picker;

    public SceneObject WatererOf(CityEventType city) => _byCity[(int)city].Waterer;

    public static void Register() => Resources.Add(Path, static () =>
    {
        var all = new SceneObject(Path);
        all.Add(new FieldWorkerDataSO
        {
            _byCity = [.. Enum.GetValues<CityEventType>().Order()
                .Select(static city => (Dress(FieldWorkerMoving.BuildPicker(), city), Dress(FieldWorkerMoving.BuildWaterer(), city)))],
        });
        return all;
    });

    /// <summary>Every city has its own clothes and tools.</summary>
    private static SceneObject Dress(SceneObject worker, CityEventType city)
    {
        foreach (var view in worker.GetAllBelow<ModelView>(inactiveToo: true)) view.Model = city.LookOf(view.Model);
        return worker;
    }
}
