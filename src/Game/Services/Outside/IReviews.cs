namespace Velmora.Game;

/// <summary>Asks for a review in the store. Whether the player writes one is not told.</summary>
public interface IReviews
{
    /// <summary>Answers what went wrong, if anything did.</summary>
    Task<string?> Ask();
}
