using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How a building comes and goes, and which manager stands at it.</summary>
public sealed partial class FactoryAnimation
{
    [SceneData] public List<SceneObject> _managers_list = [];

    /// <summary>Who comes and goes with the building.</summary>
    [SceneData] public List<SceneObject> _buildingNPC = [];

    /// <summary>Is built at the same time, and has its own way to help.</summary>
    [SceneData] public SceneObject? _cranePrefab;

    [SceneData] private int _current_manager;

    /// <summary>Lets the building rise on its site.</summary>
    public void PlayBuild(Action? callback = null)
    {
        Effect?.StartBuildingAnimation(callback);
        _cranePrefab?.Get<BuildingAnimation>()?.StartBuildingAnimation();
    }

    /// <summary>Takes it down; it rests until it is built again.</summary>
    public void PlayRemove(Action? callback = null)
    {
        if (Effect is not { } effect) return;
        _inRemoving = true;
        effect.StartRemoveAnimation(callback);
    }

    /// <summary>The building itself appears; work that is under way shows when it stands.</summary>
    public void PlayBuildAnimation()
    {
        _isRising = Play(Building);
        if (_isWorking) StartFills();
        foreach (var character in _buildingNPC)
        {
            character.Get<Animator>()?.SetTrigger(Building);
            character.Get<RandomAnimatorClipAnimations>()?.PlayAppear();
        }
        _inRemoving = false;
    }

    /// <summary>The building itself vanishes.</summary>
    public void PlayRemoveAnimation()
    {
        Play(Remove);
        foreach (var character in _buildingNPC)
        {
            character.Get<Animator>()?.SetTrigger(Remove);
            character.Get<RandomAnimatorClipAnimations>()?.PlayRemove();
        }
    }

    /// <summary>Shows one of the managers, counted from 1, or with 0 none.</summary>
    public void SetActiveManager(int value)
    {
        _current_manager = value;
        _managers_list.ShowOnly(value, Object);
    }

    /// <summary>The present manager comes or goes.</summary>
    public void PlayManagerActive(bool value)
    {
        if (value) Manager?.Appear();
        else Manager?.Disappear();
    }

    private ManagerAnimations? Manager => _managers_list.ElementAtOrDefault(_current_manager - 1)?.Get<ManagerAnimations>();

    private BuildingAnimation? Effect
    {
        get
        {
            var effect = Get<BuildingAnimation>();
            if (effect is null) Journal.Log($"BuildingAnimation component doesn't exist on {Object.Name}");
            return effect;
        }
    }

    /// <summary>False when the building has no such clip.</summary>
    private bool Play(string clip)
    {
        Initialize();
        if (_animation[clip] is null) return false;
        _animation.Play(clip);
        return true;
    }
}
