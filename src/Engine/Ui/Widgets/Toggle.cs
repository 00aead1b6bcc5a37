/*
 * A click flips a toggle through IsOn, which shows the new state, has the group turn other members
 * off and raises Changed last. SetSilently skips the group and Changed. Toggles join their group's
 * list once created and leave it when destroyed.
 */
namespace Velmora.Engine;

/// <summary>Is on or off, and changes by a click.</summary>
public sealed class Toggle : Widget, IClickHandler
{
    [SceneData] private bool _isOn;
    [SceneData] private ToggleGroup? _group;

    /// <summary>Shown while it is on.</summary>
    [field: SceneData] public Graphic? Mark { get; set; }

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value) return;
            SetSilently(value);
            // The others raise Changed with false before this one does with true.
            if (value) _group?.TurnOthersOff(this);
            Changed.Raise(value);
        }
    }

    public ToggleGroup? Group
    {
        get => _group;
        set
        {
            _group?.Members.Remove(this);
            _group = value;
            // Until creation the adding is left to OnCreate; doing it here too would list the
            // toggle twice.
            if (Created) _group?.Members.Add(this);
        }
    }

    public Listeners<bool> Changed { get; } = new();

    public void SetSilently(bool on)
    {
        _isOn = on;
        ShowMark();
        LookChanged.Raise();
    }

    public void OnClick(Touch touch)
    {
        // Binds clicks only: code can still turn the last one off through IsOn.
        if (!IsUsable || (_isOn && _group is { AllowsNone: false })) return;
        Select();
        IsOn = !_isOn;
    }

    protected internal override void OnCreate()
    {
        _group?.Members.Add(this);
        ShowMark();
    }

    protected internal override void OnDestroy()
    {
        base.OnDestroy();
        _group?.Members.Remove(this);
    }

    private void ShowMark()
    {
        if (Mark is not null) Mark.Enabled = _isOn;
    }
}

/// <summary>Lets only one of its toggles be on.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>Whether a click may turn the last one off.</summary>
    [field: SceneData] public bool AllowsNone { get; set; }

    internal List<Toggle> Members { get; } = [];

    internal void TurnOthersOff(Toggle chosen)
    {
        // Loops over a copy, as listeners to Changed may alter the list by setting Group.
        foreach (var member in Members.ToArray())
            if (member != chosen) member.IsOn = false;
    }
}
