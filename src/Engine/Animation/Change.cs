namespace Velmora.Engine;

/// <summary>Brings one value of a thing to a target.</summary>
internal sealed class Change<TOwner, TValue> : Tween where TOwner : class
{
    private readonly TOwner _owner;
    private readonly Kind _kind;
    private readonly TValue _to;
    private TValue _from;

    public Change(TOwner owner, Kind kind, TValue to, double seconds)
    {
        _owner = owner;
        _kind = kind;
        _to = to;
        _from = to;
        Length = seconds;
    }

    protected override bool TargetExists => _owner.Exists();

    protected override void Begin() => _from = _kind.Read(_owner);

    protected override void Show(double now, float share) => _kind.Write(_owner, share == 1 ? _to : _kind.Mix(_from, _to, share));

    /// <summary>How a value is read, written and mixed; one for each kind of change, so that a tween is all that a start costs.</summary>
    internal sealed record Kind(Func<TOwner, TValue> Read, Action<TOwner, TValue> Write, Func<TValue, TValue, float, TValue> Mix);
}
