using System.Reflection;

namespace Velmora.Game.Tests;

/// <summary>Stands in for controllers of other features: writes down what they are told, and answers nothing unless an answer is planned.</summary>
public sealed class Neighbours
{
    private readonly List<string> told = [];

    /// <summary>What happens in an operation, by its name.</summary>
    public Dictionary<string, Func<object?>> Answers { get; } = [];

    public T Get<T>() where T : class
    {
        var made = DispatchProxy.Create<T, Neighbour>();
        ((Neighbour)(object)made).All = this;
        return made;
    }

    /// <summary>What all of them were told since this was last asked: the name of each operation, then its arguments.</summary>
    public string[] Told()
    {
        string[] all = [.. told];
        told.Clear();
        return all;
    }

    private object? Answer(MethodInfo operation, object?[] arguments)
    {
        object? answer = Answers.GetValueOrDefault(operation.Name)?.Invoke();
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
