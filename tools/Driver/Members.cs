using System.Linq.Expressions;
using System.Reflection;

namespace Velmora.Driver;

/// <summary>Lets the compiler check the member that a test means.</summary>
public static class Members
{
    /// <summary>The operation that the expression calls, or the getter of the property that it reads.</summary>
    public static MethodInfo NamedBy(LambdaExpression member) => member.Body switch
    {
        MethodCallExpression call => call.Method,
        MemberExpression { Member: PropertyInfo { GetMethod: { } getter } } => getter,
        _ => throw new ArgumentException($"{member} names neither an operation nor a property, or its answer has another type.", nameof(member)),
    };
}
