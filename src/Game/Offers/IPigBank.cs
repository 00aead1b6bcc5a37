namespace Velmora.Game;

/// <summary>Puts aside a share of what the player spends.</summary>
public interface IPigBank
{
    /// <summary>Players of this experiment save more.</summary>
    bool Is081ActiveInTest { get; }

    /// <param name="actionGroup">Where the money was spent, in the words of the reports.</param>
    void Add(int count, string actionGroup);

    /// <summary>Shows what it has gained while a window hid it.</summary>
    void CheckDelayedEffect();
}
