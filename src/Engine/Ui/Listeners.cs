namespace Velmora.Engine;

/// <summary>Callbacks in the order added; each add adds one more. The list is fixed when the event begins.</summary>
public abstract class ListenerList<TListener> where TListener : Delegate
{
    public int Count => Items.Length;

    protected TListener[] Items { get; private set; } = [];

    public void Add(TListener listener) => Items = [.. Items, listener];

    /// <summary>Takes the first equal one away.</summary>
    public void Remove(TListener listener)
    {
        int at = Array.IndexOf(Items, listener);
        if (at >= 0) Items = [.. Items[..at], .. Items[(at + 1)..]];
    }

    public void Clear() => Items = [];
}

/// <summary>An event; a listener that throws ends it.</summary>
public sealed class Listeners : ListenerList<Action>
{
    public void Raise() => Isolated.Run(Items, static items =>
    {
        foreach (var listener in items) listener();
    });
}

/// <summary>Listeners that are told one value.</summary>
public sealed class Listeners<T> : ListenerList<Action<T>>
{
    public void Raise(T value) => Isolated.Run((Items, value), static news =>
    {
        foreach (var listener in news.Items) listener(news.value);
    });
}
