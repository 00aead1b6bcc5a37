using System.Diagnostics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>What saving costs the rules that ask for it, with the end of their step in an otherwise empty frame.</summary>
internal static class SaveWork
{
    private const int Times = 500;

    /// <summary>Milliseconds of a payment: one of hundreds of numbers changes, and its file is written.</summary>
    public static double Number() => Measure(SaveSamples.Money, static (container, i) => container.SetValue("currency.value7", i));

    /// <summary>Milliseconds of the largest records: a vehicle of one of many fleets has moved.</summary>
    public static double Record() => Measure(SaveSamples.Fleets, static (container, i) => container.GetValue("fleet7.snapshots_Sky").Level = i);

    private static double Measure<T>(Dictionary<string, T> saved, Action<ISaveContainer<T>, int> change)
    {
        using var host = new TestHost(start: GameScenes.Register);
        var container = new SaveSystem().GetContainer<T>();
        foreach (var (key, value) in saved) container.SetValue(key, value);

        double[] times = new double[Times];
        for (int i = 0; i < Times; i++)
        {
            long start = Stopwatch.GetTimestamp();
            change(container, i);
            container.SaveThisContainer();
            host.Step();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        return new Samples(times).Usual;
    }
}
