namespace Velmora.Game;

/// <summary>Marks the link to the social network.</summary>
public interface IFacebookController;
