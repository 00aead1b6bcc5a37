using System.Linq.Expressions;
using System.Reflection;

namespace Velmora.Driver;

/// <summary>
/// Stands in front of the controller behind an interface. It notes every call, gives the answers that a test has planned, and passes
/// everything else on to the real one. Members are named by an expression whose arguments mean nothing: <c>shop => shop.Buy(default!)</c>.
/// </summary>
public sealed class StandIn<T> : IStandIn where T : class
{
    private readonly Dictionary<MethodInfo, Func<object?[], object?>> answers = [];
    private readonly List<(MethodInfo Member, object?[] Arguments)> calls = [];

    /// <summary>Hears of every call before it is answered.</summary>
    public Action<string, object?[]>? Listener { get; init; }

    Type IStandIn.Face => typeof(T);

    public StandIn<T> Answer<TAnswer>(Expression<Func<T, TAnswer>> member, TAnswer answer) => Answer(member, _ => answer);

    /// <summary>The answer is worked out at every call, from its arguments.</summary>
    public StandIn<T> Answer<TAnswer>(Expression<Func<T, TAnswer>> member, Func<object?[], TAnswer> answer)
    {
        answers[Members.NamedBy(member)] = arguments => answer(arguments);
        return this;
    }

    /// <summary>The real controller does not hear of this operation; something else may happen instead.</summary>
    public StandIn<T> Instead(Expression<Action<T>> operation, Action<object?[]>? deed = null)
    {
        answers[Members.NamedBy(operation)] = arguments =>
        {
            deed?.Invoke(arguments);
            return null;
        };
        return this;
    }

    /// <summary>The arguments of every call of an operation so far.</summary>
    public IReadOnlyList<object?[]> Calls(Expression<Action<T>> operation)
    {
        var member = Members.NamedBy(operation);
        return [.. calls.Where(call => call.Member == member).Select(static call => call.Arguments)];
    }

    /// <summary>For long games: the arguments of old calls would keep their whole scenes in memory.</summary>
    public void ForgetCalls() => calls.Clear();

    object IStandIn.InFrontOf(Func<object> real) => Relay.Make(typeof(T), (member, arguments) =>
    {
        if (!member.IsSpecialName)
        {
            calls.Add((member, arguments));
            Listener?.Invoke(member.Name, arguments);
        }
        return answers.TryGetValue(member, out var answer)
            ? answer(arguments)
            : member.Invoke(real(), BindingFlags.DoNotWrapExceptions, null, arguments, null);
    });
}

/// <summary>What takes the place of a controller behind one interface.</summary>
internal interface IStandIn
{
    Type Face { get; }

    object InFrontOf(Func<object> real);
}
