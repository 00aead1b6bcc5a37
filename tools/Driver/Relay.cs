using System.Reflection;

namespace Velmora.Driver;

/// <summary>Has the members of any interface, and hands every call of one to a function.</summary>
public class Relay : DispatchProxy
{
    private Func<MethodInfo, object?[], object?> _answer = null!;

    public static object Make(Type face, Func<MethodInfo, object?[], object?> answer)
    {
        var relay = (Relay)Create(face, typeof(Relay));
        relay._answer = answer;
        return relay;
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) => _answer(targetMethod!, args ?? []);
}
