namespace Velmora.Game;

/// <summary>The root of a scene, as the code that starts its controllers sees it.</summary>
public interface ICompositor
{
    /// <summary>Controllers tick only while it is true.</summary>
    void SetLoadStatus(bool status);
}
