using Velmora.Engine;

namespace Velmora.Game;

public enum StepState
{
    Ahead,

    /// <summary>The step to take now.</summary>
    Current,
    Done,
}

/// <summary>The number of a step, on a rail.</summary>
public sealed class StepDisc : Component
{
    [field: SceneData] internal TextLabel Label { get; init; } = null!;

    public void Show(int number, StepState state)
    {
        Label.Text = $"{number}";
        Get<Image>()!.Sprite = Get<Area>()!.Theme.Sprite(state switch
        {
            StepState.Ahead => "step/ahead",
            StepState.Current => "step/current",
            _ => "step/done",
        });
    }
}

/// <summary>One step of a ladder that runs down a list: its piece of the rail, its number, and a card beside them.</summary>
public sealed class LadderStep : Component
{
    /// <summary>A row for what the step gives and its button.</summary>
    [field: SceneData] public Area Card { get; internal init; } = null!;

    [field: SceneData] internal StepDisc Disc { get; init; } = null!;
    [field: SceneData] internal Area Glow { get; init; } = null!;
    [field: SceneData] internal Area WayIn { get; init; } = null!;
    [field: SceneData] internal Area WayOut { get; init; } = null!;

    public void Show(int number, StepState state)
    {
        Disc.Show(number, state);
        Glow.Object.SetActive(state == StepState.Current);
        WayIn.Object.SetActive(state != StepState.Ahead);
        WayOut.Object.SetActive(state == StepState.Done);
    }
}
