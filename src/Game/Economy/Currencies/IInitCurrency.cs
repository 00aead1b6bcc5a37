namespace Velmora.Game;

/// <summary>Makes sure that a lesson can be paid for.</summary>
public interface IInitCurrency
{
    /// <summary>Raises the soft balance to a value; never lowers it.</summary>
    void InitForTutorial(double value);
}
