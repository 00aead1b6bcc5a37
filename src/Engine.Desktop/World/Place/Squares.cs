namespace Velmora.Engine.Desktop;

/// <summary>The places of a grid from one corner to the other, row by row; going through them leaves no garbage.</summary>
internal struct Squares(int left, int foot, int right, int top)
{
    private int _index = -1;

    public readonly int Count => Width * (top - foot + 1);

    public readonly (int X, int Y) Current => (left + _index % Width, foot + _index / Width);

    private readonly int Width => right - left + 1;

    public readonly Squares GetEnumerator() => this;

    public bool MoveNext() => ++_index < Count;
}
