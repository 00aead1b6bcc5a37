namespace Velmora.Game;

/// <summary>Shows one text, in whatever language the player chooses.</summary>
public interface ILocalizationExpectant
{
    /// <summary>The key of the text that it shows now.</summary>
    string LocalizationKey { get; }

    void SetData(string desiredString);
}
