namespace Velmora.Engine;

/// <summary>
/// What a routine yields to go on later. Yielding null waits for the next frame; a routine, other steps, an
/// <see cref="IOperation"/> or a task waits for its end. The values hold no state and may be shared.
/// </summary>
public abstract record Wait
{
    public static readonly Wait NextStep = new ForStep(), FrameEnd = new ForFrameEnd();

    /// <summary>The first frame at or after that many scaled seconds; a timed wait after another counts from when that one was due.</summary>
    public static Wait Seconds(double seconds) => new ForSeconds(seconds, false);

    /// <summary>The first frame at or after that many seconds of the unscaled clock.</summary>
    public static Wait RealSeconds(double seconds) => new ForSeconds(seconds, true);

    /// <summary>The first frame, from the next one on, in which the test holds.</summary>
    public static Wait Until(Func<bool> test) => new ForTest(test);

    internal sealed record ForSeconds(double Length, bool Real) : Wait;

    internal sealed record ForTest(Func<bool> Test) : Wait;

    internal sealed record ForStep : Wait;

    internal sealed record ForFrameEnd : Wait;
}
