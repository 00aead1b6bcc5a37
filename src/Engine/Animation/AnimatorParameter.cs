namespace Velmora.Engine;

/// <summary>What can be set on an animator, by its name or by the number that stands for the name.</summary>
public readonly record struct AnimatorParameter(int Id, string? Name = null)
{
    public static implicit operator AnimatorParameter(string name) => new(Animator.Id(name), name);

    public static implicit operator AnimatorParameter(int id) => new(id);

    public override string ToString() => Name ?? $"number {Id}";
}
