namespace Velmora.Game;

/// <summary>A button without a price.</summary>
public sealed class DefaultButton : BaseButton;
