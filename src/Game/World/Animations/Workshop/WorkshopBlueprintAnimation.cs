using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The blueprint that the workshop builds: it grows stage by stage among its builders, and a helicopter fetches it in the end.</summary>
public sealed partial class WorkshopBlueprintAnimation : Component
{
    private SceneObject? _current_bluprint_obj, _cargo_blueprint;
    private bool _isHeliBusy;
    private Action? _onDepart;
    private int _current_manager;

    /// <summary>No flight is under way.</summary>
    public bool HelicopterDeparted { get; private set; } = true;

    public void SetBluprint(WorkshopBlueprintOrderSnapshot? order)
    {
        if (order is null) return;
        bool waits = order.EndTimestamp is null;
        foreach (var blueprint in _blueprints)
        {
            blueprint.Root.SetActive(blueprint.Id == order.BlueprintID);
            if (blueprint.Id == order.BlueprintID) Show(blueprint, order.Stage, waits);
        }
    }

    /// <summary>Has the finished thing fetched. A second call during the flight is ignored.</summary>
    public void RemoveBlueprint(Action? onDepart)
    {
        if (_isHeliBusy) return;
        _onDepart = onDepart;
        _isHeliBusy = true;
        HelicopterDeparted = false;
        foreach (var worker in _work_characters) worker.Disappear();
        _vfx_root.SetActive(false);
        _heli.SetTrigger("start");
    }

    /// <summary>The helicopter takes hold of what stands there.</summary>
    public void LoadBlueprint()
    {
        if (!_isHeliBusy || _current_bluprint_obj is null) return;
        _cargo_blueprint = SceneObject.Copy(_current_bluprint_obj, _current_bluprint_obj.Parent);
        _cargo_blueprint.SetParent(_heli_blueprint_socket, keepWorldPose: true);
        _current_bluprint_obj.SetActive(false);
    }

    /// <summary>Also ends a flight early; its own end then changes nothing that has been shown since.</summary>
    public void EndFly()
    {
        if (!_isHeliBusy) return;
        _heli.SetTrigger("exit");
        _cargo_blueprint?.Destroy();
        _cargo_blueprint = null;
        ClearWorkshop();
        _isHeliBusy = false;
        HelicopterDeparted = true;
        _onDepart?.Invoke();
    }

    public void ClearWorkshop()
    {
        _current_bluprint_obj = null;
        foreach (var worker in _work_characters) worker.Object.SetActive(false);
        foreach (var blueprint in _blueprints) blueprint.Root.SetActive(false);
        _vfx_root.SetActive(false);
    }

    /// <summary>Shows one of the workshop's managers, counted from 1, or with 0 none.</summary>
    public void SetActiveManager(int value)
    {
        _current_manager = value;
        _managers_list.ShowOnly(value, Object);
    }

    protected override void OnStart() => SetActiveManager(_current_manager);

    private void Show(Blueprint blueprint, int stage, bool waits)
    {
        var effects = waits ? [] : blueprint.Levels.ElementAtOrDefault(stage)?.Effects ?? [];
        foreach (var effect in _vfx_root.Children) effect.SetActive(effects.Contains(effect));
        foreach (var (number, level) in blueprint.Levels.Index())
        {
            level.Building.SetActive(number == stage);
            if (number != stage) continue;
            _current_bluprint_obj = level.Building;
            _vfx_root.SetActive(true);
        }
        foreach (var worker in _work_characters)
        {
            if (stage == blueprint.Levels.Length - 1)
            {
                worker.Disappear();
                continue;
            }
            if (stage == 0) worker.Appear();
            worker.Object.SetActive(true);
            worker.Get<Animator>()!.Set("IsWork", !waits);
        }
    }
}
