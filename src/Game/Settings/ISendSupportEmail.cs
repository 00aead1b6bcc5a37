namespace Velmora.Game;

/// <summary>Writes to the people who help players.</summary>
public interface ISendSupportEmail
{
    /// <param name="isRateUs">The player came from the question for a rating.</param>
    void OpenEmailFormImpl(bool isRateUs);
}
