using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows the lowest, the average and the highest rate of the last frames, in the game's own time.</summary>
public sealed class FrameRateInfoView : Component
{
    /// <summary>Over all windows and adverts.</summary>
    private const int Order = 450;

    private readonly int[] fpsAccumulator = [.. Enumerable.Repeat((int)Math.Round(1 / Clock.StepLength), 30)];
    private Sign _fpsText = null!;
    private int arrayIndex;
    private double last;

    /// <summary>Lays it over the present scene.</summary>
    public static FrameRateInfoView Open()
    {
        var area = Overlay.Build("frame rate", Order);
        var view = area.Object.Add(new FrameRateInfoView { _fpsText = area.HudTag(Phrase.Plain("FPS")).At(0, 128, from: Corner.Top) });
        Scenes.Enter(Scenes.Active, area.Object);
        return view;
    }

    protected override void OnEnable() => last = Clock.Time;

    protected override void OnFrame()
    {
        double length = Clock.Time - last;
        if (length <= 0) return;
        last = Clock.Time;
        fpsAccumulator[arrayIndex] = (int)Math.Min(1 / length, short.MaxValue);
        arrayIndex = (arrayIndex + 1) % fpsAccumulator.Length;
        _fpsText.Text = $"FPS: {fpsAccumulator.Min()} / {(int)fpsAccumulator.Average()} / {fpsAccumulator.Max()}";
    }
}
