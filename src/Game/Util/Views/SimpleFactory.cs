using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Makes views after templates, any of them as likely as the others.</summary>
public sealed class SimpleFactory<T>(IReadOnlyList<T> samples, SceneObject? parent, string? baseName = null) where T : Component
{
    private readonly Chance _random = Chance.New();

    public T GetRandom()
    {
        var made = SceneObject.Copy(samples[_random.Range(0, samples.Count)], parent);
        if (!string.IsNullOrEmpty(baseName)) made.Object.Name = $"{baseName} {made.Object.Id}";
        return made;
    }
}
