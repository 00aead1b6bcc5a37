namespace Velmora.Game;

/// <summary>The expert who multiplies the income of the factory, once he is bought.</summary>
public interface IMarketingExpert
{
    bool IsMarketingExpertEnabled { get; }

    void EnableMarketingExpert();

    void CancelMarketingExpert();
}
