namespace Velmora.Game;

/// <summary>Writes to the people who help players.</summary>
public interface ISendSupportEmail
{
    /// <summary>Puts a copy of the save aside, and begins a letter in the player's mail program.</summary>
    /// <param name="isRateUs">The player came from the question for a rating.</param>
    void OpenSupportEmailForm(bool isRateUs);
}
