namespace Velmora.Game;

/// <summary>Collects what blueprints grow by.</summary>
public interface IWorkshopBlueprintExperience;
