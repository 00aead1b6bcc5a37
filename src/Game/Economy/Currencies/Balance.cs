using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How much the player has of one currency: saved with every change, and told to all that show it or wait for it.</summary>
internal sealed class Balance<T>(DbValue<T> saved) where T : INumber<T>, IMinMaxValue<T>
{
    private readonly HashSet<Action<T>> _known = [];

    public T Value => saved.Value;

    public Listeners<T> Listeners { get; } = new();

    /// <summary>Production pays it many times a second, so a gain is no reason to save the whole game.</summary>
    public bool IsEarnedAllTheTime { private get; init; }

    /// <summary>The buttons that show a price; told before all listeners.</summary>
    public Action<T>? Buttons { private get; init; }

    /// <summary>Told after all listeners.</summary>
    public Action<T>? Hud { private get; init; }

    /// <summary>Never goes beyond what the currency can count.</summary>
    public void Add(T value)
    {
        Set(value > T.Zero && Value > T.MaxValue - value ? T.MaxValue : Value + value);
        if (value < T.Zero || !IsEarnedAllTheTime) AutoSaver.SaveSoon();
    }

    /// <summary>What is no finite number leaves the balance as it is.</summary>
    public void Set(T value)
    {
        if (T.IsFinite(value)) saved.Save(value);
        else Journal.Unhandled(new ArithmeticException($"A balance cannot be {value}."));
    }

    public void Save() => saved.Save();

    /// <summary>For a currency that every city has for itself.</summary>
    public void ClearIn(CityEventType city) => saved.SaveIn(city, T.Zero);

    public void Refresh()
    {
        Buttons?.Invoke(Value);
        Listeners.Raise(Value);
        Hud?.Invoke(Value);
    }

    /// <summary>Tells a new listener the balance at once. One that listens already is not added again.</summary>
    public void Listen(Action<T> listener)
    {
        if (!_known.Add(listener)) return;
        Listeners.Add(listener);
        listener(Value);
    }
}
