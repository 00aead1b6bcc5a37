using System.Reflection;

namespace Velmora.Game.Tests;

/// <summary>Stand in for controllers of other features: write down what they are told, and answer nothing unless an answer is planned.</summary>
public sealed class Neighbours
{
    private readonly List<string> told = [];

    /// <summary>What happens in an operation, by its name; it gets the arguments.</summary>
    public Dictionary<string, Func<object?[], object?>> Answers { get; } = [];

    /// <summary>What all of them were told since this was last asked: the name of each operation, then its arguments.</summary>
    public string[] Told()
    {
        string[] all = [.. told];
        told.Clear();
        return all;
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

    private object Get(Type type)
    {
        object made = DispatchProxy.Create(type, typeof(Neighbour));
        ((Neighbour)made).All = this;
        return made;
    }

    private object? Answer(MethodInfo operation, object?[] arguments)
    {
        object? answer = Answers.GetValueOrDefault(operation.Name)?.Invoke(arguments);
        if (operation.ReturnType != typeof(void)) return answer ?? NothingOf(operation.ReturnType);
        told.Add($"{operation.Name} {string.Join(", ", arguments)}".TrimEnd());
        return null;
    }

    private static object? NothingOf(Type type) => type.IsValueType ? Activator.CreateInstance(type) : null;

    /// <summary>Has the operations of any interface.</summary>
    public class Neighbour : DispatchProxy
    {
        internal Neighbours All { get; set; } = null!;

        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) => All.Answer(targetMethod!, args ?? []);
    }
}
