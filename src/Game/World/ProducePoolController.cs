namespace Velmora.Game;

/// <summary>Keeps the things that are carried about ready for use.</summary>
[Pending]
public sealed class ProducePoolController : IInit
{
    public void Init() { }
}
