namespace Velmora.Game;

/// <summary>Puts aside a share of what the player spends.</summary>
public interface IPigBank
{
    /// <summary>The crystals in it.</summary>
    int Collected { get; }

    /// <summary>It holds enough to be opened.</summary>
    bool CanOpen { get; }

    /// <summary>The bank has one size instead of levels, and fills faster.</summary>
    bool Is081ActiveInTest { get; }

    /// <param name="isCurrentLevel">Otherwise that of the next level.</param>
    /// <param name="forceVipClubPurchased">As if the player were in the club.</param>
    int Capacity(bool isCurrentLevel = true, bool forceVipClubPurchased = false);

    /// <param name="actionGroup">Where the money was spent, in the words of the reports.</param>
    void Add(int count, string actionGroup);

    /// <summary>Shows what it has gained while a window hid it.</summary>
    void CheckDelayedEffect();
}
