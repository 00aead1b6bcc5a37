namespace Velmora.Engine;

/// <summary>Callbacks in the order added; each add adds one more. The list is fixed when the event begins; one that throws ends the event.</summary>
public sealed class Listeners
{
    private Action[] items = [];

    public int Count => items.Length;

    public void Add(Action listener) => items = [.. items, listener];

    /// <summary>Takes the first equal one away.</summary>
    public void Remove(Action listener)
    {
        int at = Array.IndexOf(items, listener);
        if (at >= 0) items = [.. items[..at], .. items[(at + 1)..]];
    }

    public void Clear() => items = [];

    public void Raise()
    {
        try
        {
            foreach (var listener in items) listener();
        }
        catch (Exception error)
        {
            Journal.Unhandled(error);
        }
    }
}

/// <summary>The same with one value.</summary>
public sealed class Listeners<T>
{
    private Action<T>[] items = [];

    public int Count => items.Length;

    public void Add(Action<T> listener) => items = [.. items, listener];

    public void Remove(Action<T> listener)
    {
        int at = Array.IndexOf(items, listener);
        if (at >= 0) items = [.. items[..at], .. items[(at + 1)..]];
    }

    public void Clear() => items = [];

    public void Raise(T value)
    {
        try
        {
            foreach (var listener in items) listener(value);
        }
        catch (Exception error)
        {
            Journal.Unhandled(error);
        }
    }
}
