using System.Reflection;

namespace Velmora.Driver;

/// <summary>What stand-ins for one or many interfaces answer, and what they were called with.</summary>
public sealed class PlannedAnswers
{
    private readonly Dictionary<MethodInfo, Func<object?[], object?>> _answers = [];

    /// <summary>Every call so far, but for those of properties and events.</summary>
    public List<(MethodInfo Member, object?[] Arguments)> Calls { get; } = [];

    /// <summary>Hears of each of them before it is answered.</summary>
    public Action<string, object?[]>? Listener { private get; set; }

    public void Answer(MethodInfo member, Func<object?[], object?> answer) => _answers[member] = answer;

    /// <summary>For an operation that answers nothing.</summary>
    public void Do(MethodInfo operation, Action<object?[]>? deed) => _answers[operation] = arguments =>
    {
        deed?.Invoke(arguments);
        return null;
    };

    /// <summary>Makes an object with that interface.</summary>
    /// <param name="others">Answers calls for which nothing is planned.</param>
    public object Behind(Type face, Func<MethodInfo, object?[], object?> others) => Relay.Make(face, (member, arguments) =>
    {
        if (!member.IsSpecialName)
        {
            Calls.Add((member, arguments));
            Listener?.Invoke(member.Name, arguments);
        }
        return _answers.TryGetValue(member, out var answer) ? answer(arguments) : others(member, arguments);
    });
}
