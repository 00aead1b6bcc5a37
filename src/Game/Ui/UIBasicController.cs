namespace Velmora.Game;

/// <summary>Keeps taps from the world while a window is open.</summary>
[Pending]
public sealed class UIBasicController : IInit
{
    public void Init() { }
}
