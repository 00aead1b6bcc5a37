using System.Diagnostics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>
/// What it costs until nothing of the town is coarse any more after the camera was led elsewhere, at the game's own pace. On a busy
/// computer only the processor's time can be compared.
/// </summary>
internal static class JumpWork
{
    private const float OtherZoom = 65, FlightSeconds = .5f;

    public static IEnumerable<Figure> Measure(string data)
    {
        using var game = ShownGame.Settled(data, (1920, 1080));
        var camera = game.Get<ICamera>();
        var (start, warehouse) = (camera.GetMovingObjectPosition(), Scenes.Active.All<WarehouseView>().First().CameraPosition);
        return
        [
            .. Sharpen("A flight to the warehouse", arrived => camera.SetPositionSmooth(warehouse, FlightSeconds, arrived)),
            .. Sharpen("The flight back", arrived => camera.SetPositionSmooth(start, FlightSeconds, arrived)),
            .. Sharpen("Another zoom", arrived =>
            {
                camera.SetZoom(OtherZoom);
                arrived();
            }),
        ];

        Figure[] Sharpen(string what, Action<Action> go)
        {
            bool hasArrived = false;
            var (watch, before) = (Stopwatch.StartNew(), Environment.CpuUsage.TotalTime);
            go(() => hasArrived = true);
            game.Desktop.PacedFrame();
            game.Await(() => hasArrived && !Host.IsWorldUnfinished);
            double processor = (Environment.CpuUsage.TotalTime - before).TotalMilliseconds;
            return
            [
                new($"{what}, until all is sharp", watch.Elapsed.TotalMilliseconds, "ms"),
                new($"{what}, processor until then", processor, "ms"),
            ];
        }
    }
}
