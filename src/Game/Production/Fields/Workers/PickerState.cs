namespace Velmora.Game;

/// <summary>What a field worker does.</summary>
public enum PickerState
{
    /// <summary>Walks to a bush.</summary>
    Moving,
    Working,
    OutOfWork,
}
