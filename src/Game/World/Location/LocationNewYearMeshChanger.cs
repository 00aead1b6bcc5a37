using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Gives the things of a place their New Year models, each by its name.</summary>
public sealed class LocationNewYearMeshChanger : Component
{
    [SceneData] private SceneObject _defaultLocationRoot = null!, _christmasLocationRoot = null!;
    [SceneData] private SceneObject[] _listToHide = [];

    /// <param name="location">What is dressed up.</param>
    /// <param name="usual">Holds the things as they are through the year.</param>
    /// <param name="newYear">Holds one of each kind as it is at New Year; never shown itself.</param>
    /// <param name="hidden">Not there at New Year.</param>
    public static void Build(SceneObject location, SceneObject usual, SceneObject newYear, params SceneObject[] hidden) =>
        location.Add(new LocationNewYearMeshChanger { _defaultLocationRoot = usual, _christmasLocationRoot = newYear, _listToHide = hidden });

    /// <summary>There is no way back within a scene.</summary>
    public void SetNewYear(bool value)
    {
        if (!value) return;
        var dressed = _christmasLocationRoot.Children.ToDictionary(static thing => thing.Name, static thing => thing.Get<ModelView>()!.Model);
        foreach (var thing in _defaultLocationRoot.GetAllBelow<ModelView>(inactiveToo: true))
            if (dressed.TryGetValue(thing.Object.Name, out string? model)) thing.Model = model;
        _listToHide.SetActiveAll(false);
    }
}
