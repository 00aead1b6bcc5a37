namespace Velmora.Game;

/// <summary>Raises the income for a while in return for adverts.</summary>
public interface IAdCampaign;
