using System.Reflection;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Makes the controllers of a scene and finds them by what they can do: under each interface they implement, never under their own
/// class. Asking for one gives the first that was made; asking for a list gives all, in the order in which they were made.
/// </summary>
public sealed class ControllerRegistry(Component root, CityEventType city)
{
    private readonly Dictionary<Type, List<object>> _controllers = [];
    private readonly Dictionary<Type, object> _replacements = [];

    /// <summary>Controllers that ask for a view which is not there yet have their turn after all others.</summary>
    public void CreateControllers(IEnumerable<Type> queue)
    {
        var deferred = new List<Type>();
        foreach (var type in queue)
        {
            var arguments = GetArguments(type);
            if (arguments.Contains(null)) deferred.Add(type);
            else CreateController(type, arguments);
        }
        foreach (var type in deferred)
        {
            if (FindCircle(type, deferred) is { } circle)
            {
                Log.EmptyTraceLog(circle, JournalLevel.Error);
                return;
            }
            CreateController(type, GetArguments(type));
        }
    }

    public object CreateController(Type type, params object?[] arguments)
    {
        object controller = Activator.CreateInstance(type, BindingFlags.DoNotWrapExceptions | BindingFlags.CreateInstance, null, arguments, null)!;
        foreach (var face in type.GetInterfaces())
        {
            if (!_controllers.TryGetValue(face, out var implementers)) _controllers[face] = implementers = [];
            implementers.Add(controller);
        }
        return controller;
    }

    /// <summary>From now on the interface leads to another object; lists keep the real ones.</summary>
    public void Replace(Type face, object replacement) => _replacements[face] = replacement;

    /// <summary>Fills the marked members of all controllers.</summary>
    public void InjectControllers()
    {
        foreach (object controller in _controllers.Values.SelectMany(static all => all).Distinct()) InjectImpl(controller);
    }

    /// <summary>Fills the marked members of an object, those of its base classes included.</summary>
    public void InjectImpl(object target)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        for (var level = target.GetType(); level is not null && level != typeof(object) && level != typeof(Component); level = level.BaseType)
        {
            foreach (var field in level.GetFields(Own))
                if (ValueFor(field, field.FieldType) is { } value) field.SetValue(target, value);
            foreach (var property in level.GetProperties(Own))
                if (ValueFor(property, property.PropertyType) is { } value) property.SetValue(target, value);
        }
    }

    /// <summary>A view by its own class, a controller by an interface, the city of the scene or its root; null only for a missing view.</summary>
    public object? GetDependency(Type type)
    {
        if (IsView(type)) return ViewHolder.GetView(type);
        if (_replacements.TryGetValue(type, out object? replacement)) return replacement;
        if (_controllers.TryGetValue(type, out var controllers)) return controllers[0];
        if (type == typeof(CityEventType)) return city;
        if (type == typeof(Component)) return root;
        throw new InvalidOperationException($"Dependency wasn't fount for {type.Name}");
    }

    public T Get<T>() where T : class => (T?)GetDependency(typeof(T)) ?? throw new InvalidOperationException($"The scene has no {typeof(T).Name}");

    public Array GetDependencies(Type type)
    {
        object[] found = IsView(type) ? [.. ViewHolder.GetAllViews(type)]
            : _controllers.TryGetValue(type, out var controllers) ? [.. controllers]
            : throw new InvalidOperationException($"Dependencies wasn't fount for {type.Name}");
        var typed = Array.CreateInstance(type, found.Length);
        found.CopyTo(typed, 0);
        return typed;
    }

    private static bool IsView(Type type) => type.IsSubclassOf(typeof(Component));

    /// <summary>Null for a member that is not marked, and for a view that is missing.</summary>
    private object? ValueFor(MemberInfo member, Type type)
    {
        if (!member.IsDefined(typeof(InjectAttribute))) return null;
        object? value = GetMember(type);
        if (value is null) Journal.Error($"{member.DeclaringType!.Name} asks for the view {type.Name}, which nobody has added");
        return value;
    }

    private object? GetMember(Type type)
    {
        if (type.IsArray) return GetDependencies(type.GetElementType()!);
        bool isList = type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);
        return isList ? Activator.CreateInstance(type, GetDependencies(type.GenericTypeArguments[0])) : GetDependency(type);
    }

    private object?[] GetArguments(Type type) => [.. ParametersOf(type).Select(GetDependency)];

    private static IEnumerable<Type> ParametersOf(Type type) =>
        type.GetConstructors().Single().GetParameters().Select(static parameter => parameter.ParameterType);

    /// <summary>Says why a controller can never be made, if that is so.</summary>
    private static string? FindCircle(Type type, List<Type> deferred)
    {
        static bool Needs(Type user, Type used) => ParametersOf(user).Intersect(used.GetInterfaces()).Any();
        if (Needs(type, type)) return $"{type.Name} depends on itself via constructor";
        var other = deferred.Find(other => other != type && Needs(type, other) && Needs(other, type));
        return other is null ? null : $"{type.Name} has cross dependencies with {other.Name}";
    }
}
