namespace Velmora.Game;

/// <summary>
/// Marks what takes part in pausing. The first of its kind reaches all others and can pause the whole game through its
/// <see cref="IPause"/>.
/// </summary>
public interface IPauseBehavior;
