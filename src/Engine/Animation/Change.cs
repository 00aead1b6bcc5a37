namespace Velmora.Engine;

/// <summary>Brings one value of a thing to a target.</summary>
internal sealed class Change<TOwner, TValue> : Tween where TOwner : class
{
    private readonly TOwner owner;
    private readonly Kind kind;
    private readonly TValue to;
    private TValue from;

    public Change(TOwner owner, Kind kind, TValue to, double seconds)
    {
        this.owner = owner;
        this.kind = kind;
        this.to = to;
        from = to;
        Length = seconds;
    }

    protected override bool TargetExists => owner.Exists();

    protected override void Begin() => from = kind.Read(owner);

    protected override void Show(double now, float share) => kind.Write(owner, share == 1 ? to : kind.Mix(from, to, share));

    /// <summary>How a value is read, written and mixed; one for each kind of change, so that a tween is all that a start costs.</summary>
    internal sealed record Kind(Func<TOwner, TValue> Read, Action<TOwner, TValue> Write, Func<TValue, TValue, float, TValue> Mix);
}
