using System.Linq.Expressions;
using System.Reflection;

namespace Velmora.Driver;

/// <summary>
/// Stands in front of the controller behind an interface. It notes every call, gives the answers that a test has planned, and passes
/// everything else on to the real one. Members are named by an expression whose arguments mean nothing: <c>shop => shop.Buy(default!)</c>.
/// </summary>
public sealed class StandIn<T> : IStandIn where T : class
{
    private readonly PlannedAnswers _plan = new();

    /// <summary>Hears of every call before it is answered.</summary>
    public Action<string, object?[]>? Listener { init => _plan.Listener = value; }

    Type IStandIn.Face => typeof(T);

    public StandIn<T> Answer<TAnswer>(Expression<Func<T, TAnswer>> member, TAnswer answer) => Answer(member, _ => answer);

    /// <summary>The answer is worked out at every call, from its arguments.</summary>
    public StandIn<T> Answer<TAnswer>(Expression<Func<T, TAnswer>> member, Func<object?[], TAnswer> answer)
    {
        _plan.Answer(Members.NamedBy(member), arguments => answer(arguments));
        return this;
    }

    /// <summary>The real controller does not hear of this operation; something else may happen instead.</summary>
    public StandIn<T> Instead(Expression<Action<T>> operation, Action<object?[]>? deed = null)
    {
        _plan.Do(Members.NamedBy(operation), deed);
        return this;
    }

    /// <summary>The arguments of every call of an operation so far.</summary>
    public IReadOnlyList<object?[]> Calls(Expression<Action<T>> operation)
    {
        var member = Members.NamedBy(operation);
        return [.. _plan.Calls.Where(call => call.Member == member).Select(static call => call.Arguments)];
    }

    /// <summary>For long games: the arguments of old calls would keep their whole scenes in memory.</summary>
    public void ForgetCalls() => _plan.Calls.Clear();

    object IStandIn.InFrontOf(Func<object> real) =>
        _plan.Behind(typeof(T), (member, arguments) => member.Invoke(real(), BindingFlags.DoNotWrapExceptions, null, arguments, null));
}

/// <summary>What takes the place of a controller behind one interface.</summary>
internal interface IStandIn
{
    Type Face { get; }

    object InFrontOf(Func<object> real);
}
