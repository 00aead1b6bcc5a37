using System.Linq.Expressions;
using System.Reflection;

namespace Velmora.Game.Tests;

/// <summary>Stand in for controllers of other features: write down what they are told, and answer nothing unless an answer is planned.</summary>
public sealed class Neighbours
{
    private readonly PlannedAnswers _plan = new();

    /// <summary>Plans an answer. An expression whose arguments mean nothing names the member: <c>(IPrestige it) => it.CurrentTier</c>.</summary>
    public Neighbours Answer<T, TAnswer>(Expression<Func<T, TAnswer>> member, TAnswer answer) => Answer(member, _ => answer);

    /// <summary>The answer is worked out at every call, from its arguments.</summary>
    public Neighbours Answer<T, TAnswer>(Expression<Func<T, TAnswer>> member, Func<object?[], TAnswer> answer) =>
        Answer(Members.NamedBy(member), arguments => answer(arguments));

    /// <summary>Plans what happens in an operation that answers nothing.</summary>
    public Neighbours When<T>(Expression<Action<T>> operation, Action<object?[]> deed)
    {
        _plan.Do(Members.NamedBy(operation), deed);
        return this;
    }

    /// <summary>For a test that goes through all members of an interface.</summary>
    public Neighbours Answer(MethodInfo member, Func<object?[], object?> answer)
    {
        _plan.Answer(member, answer);
        return this;
    }

    /// <summary>Plans where the player is: a guest in a city, for no event runs.</summary>
    public Neighbours InCity(CityEventType city) => Answer((ICityEvents it) => it.CurrentCityEvent, city)
        .Answer((ICityEvents it) => it.InEventCity, city != CityEventType.None)
        .Answer((ICityEvents it) => it.IsCurrentEventStartTutorialCompleted, true);

    /// <summary>What all of them were told since this was last asked: the name of each operation, then its arguments.</summary>
    public string[] Told()
    {
        string[] told = [.. _plan.Calls.Where(static call => call.Member.ReturnType == typeof(void))
            .Select(static call => $"{call.Member.Name} {string.Join(", ", call.Arguments)}".TrimEnd())];
        _plan.Calls.Clear();
        return told;
    }

    public T Get<T>() where T : class => (T)Get(typeof(T));

    /// <summary>Gives a controller what it asks for: real ones if there are any, else stand-ins for other controllers, and no views.</summary>
    public T Surround<T>(T controller, params object[] real) where T : class
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        for (var level = typeof(T); level is not null; level = level.BaseType)
        {
            foreach (var field in level.GetFields(Own).Where(static field => field.IsDefined(typeof(InjectAttribute))))
                if (Find(field.FieldType) is { } given) field.SetValue(controller, given);
            foreach (var property in level.GetProperties(Own).Where(static property => property.IsDefined(typeof(InjectAttribute))))
                if (Find(property.PropertyType) is { } given) property.SetValue(controller, given);
        }
        return controller;

        object? Find(Type type) => Array.Find(real, type.IsInstanceOfType) ?? (type.IsInterface ? Get(type) : null);
    }

    private object Get(Type type) => _plan.Behind(type, static (member, _) => NothingOf(member.ReturnType));

    private static object? NothingOf(Type type) => type.IsValueType && type != typeof(void) ? Activator.CreateInstance(type) : null;
}
