using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Fills and drains one part of a machine: once within some seconds, or again and again.</summary>
public sealed class ShaderAnimation : Component
{
    private const string FullValue = "_Full", ColourValue = "_Color2", HueValue = "_ColorShiftGradient2";

    private Material? _material;
    private float _timer, _anim_duration, _idle_speed;
    private bool _isWorking, _isFilling;

    /// <summary>The machine is shown full while it does not work.</summary>
    [field: SceneData] public bool Full { get; set; }

    public float CurrentFill { get; private set; }

    /// <summary>The filling is repeated in a loop.</summary>
    public bool IsIdle { get; private set; }

    /// <param name="overrideProgress">How far it has come already; the next frame shows what its time says.</param>
    public void PlayAnim(float duration, float overrideProgress, bool filling)
    {
        _anim_duration = duration;
        _isFilling = filling;
        _isWorking = true;
        _timer = 0;
        CurrentFill = filling ? overrideProgress : 1 - overrideProgress;
    }

    /// <param name="speed">Fillings a second.</param>
    public void PlayIdle(float speed) => (_idle_speed, IsIdle, _timer) = (speed, true, 0);

    public void EndAnimation() => _isWorking = false;

    public void ResetFill() => SetFill(Full ? 1 : 0);

    public void SetFill(float value)
    {
        if (!FindMaterial()) return;
        _material![FullValue] = CurrentFill = value;
    }

    public void SetColor(Colour colour, float hueShift)
    {
        if (!FindMaterial()) return;
        _material!.SetColour(ColourValue, colour);
        _material[HueValue] = hueShift;
    }

    protected override void OnStart()
    {
        if (!_isWorking && !IsIdle) ResetFill();
    }

    protected override void OnFrame()
    {
        if (_isWorking)
        {
            _timer += Clock.Delta;
            float share = _anim_duration > 0 ? Math.Min(_timer / _anim_duration, 1) : 1;
            SetFill(_isFilling ? share : 1 - share);
            _isWorking = _timer < _anim_duration;
        }
        if (!IsIdle) return;
        _timer += Clock.Delta * _idle_speed;
        if (_timer < 1) SetFill(_timer);
        else _timer = 0;
    }

    private bool FindMaterial()
    {
        if (_material is not null) return true;
        var view = Get<ModelView>() ?? Object.Children.Select(static child => child.Get<ModelView>()).FirstOrDefault(static view => view is not null);
        if (view is null) Journal.Error("Can't find material on " + Object.Name);
        _material = view?.OwnMaterial;
        return _material is not null;
    }
}
