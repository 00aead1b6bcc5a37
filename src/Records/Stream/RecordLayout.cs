namespace Velmora.Records;

/// <summary>What a stream says once about all objects of a class.</summary>
/// <param name="Values">The shapes of members that are bare values; null for all others.</param>
internal sealed record RecordLayout(string Name, string[] Members, ValueShape?[] Values)
{
    private ClassShape? _fitting;

    /// <summary>For each member in the stream, which one it is of the shape that fits; -1 for one that is no longer wanted.</summary>
    public int[] Targets { get; private set; } = [];

    /// <param name="keepsNames">As many members as the shape has must be the same members.</param>
    /// <exception cref="InvalidDataException">The stream holds something else.</exception>
    public void Fit(ClassShape shape, bool keepsNames)
    {
        if (_fitting == shape) return;
        if (Name != shape.WrittenName && ClassName.PlainOf(Name) != shape.Name) throw new InvalidDataException($"{Name} instead of {shape.Name}");
        Targets = [.. Members.Select(name => Array.FindIndex(shape.Members, member => member.Name == name))];
        if (keepsNames && Members.Length == shape.Members.Length && Array.IndexOf(Targets, -1) is >= 0 and var strange)
            throw new InvalidDataException($"{Name} has no member {Members[strange]}");
        for (int i = 0; i < Targets.Length; i++)
            if (Targets[i] >= 0 && shape.Members[Targets[i]].Shape as ValueShape != Values[i])
                throw new InvalidDataException($"{Name}.{Members[i]} has changed its type");
        _fitting = shape;
    }
}
