using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What an upgrade changes: the value, an arrow, and the value after it.</summary>
public sealed class NextValue : Component
{
    [field: SceneData] public TextLabel Now { get; internal init; } = null!;
    [field: SceneData] public TextLabel Next { get; internal init; } = null!;
    [field: SceneData] internal Image Arrow { get; init; } = null!;

    /// <param name="next">None at the top level.</param>
    public void Show(string now, string? next = null) => Say(Phrase.Plain(now), Phrase.Plain(next ?? ""));

    /// <summary>For values with words in them, such as times. What does not exist yet has only a next one.</summary>
    public void Say(Phrase now, Phrase next = default)
    {
        Now.Say(now);
        Now.Object.SetActive(!now.IsEmpty);
        Next.Say(next);
        Next.Object.SetActive(!next.IsEmpty);
        Arrow.Object.SetActive(!now.IsEmpty && !next.IsEmpty);
    }
}
