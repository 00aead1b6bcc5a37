namespace Velmora.Game;

/// <summary>Divides a wait by ever more, step by step.</summary>
public sealed class IntervalMod(params float[] mods)
{
    private int _pointer;

    public float Value => mods[_pointer];

    /// <summary>After the last step nothing changes.</summary>
    public void Increase() => _pointer = Math.Min(_pointer + 1, mods.Length - 1);

    public void Reset() => _pointer = 0;
}
