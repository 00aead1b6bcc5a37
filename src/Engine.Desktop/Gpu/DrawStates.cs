using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>How the triangles that follow meet what is drawn already.</summary>
internal static class DrawStates
{
    /// <summary>Solid things of the world: what is nearer hides the rest, and back sides are not drawn.</summary>
    public static void DrawSolid(this GL gl)
    {
        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Less);
        gl.Enable(EnableCap.CullFace);
        // The world is left-handed.
        gl.FrontFace(FrontFaceDirection.CW);
        gl.Disable(EnableCap.Blend);
    }

    /// <summary>Takes the place of whatever is there, depth included.</summary>
    public static void DrawInstead(this GL gl)
    {
        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Always);
        gl.Disable(EnableCap.CullFace);
        gl.Disable(EnableCap.Blend);
    }

    /// <summary>Lies over whatever is there, which shows through; colours come multiplied by their opacity.</summary>
    public static void DrawOver(this GL gl)
    {
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
    }
}
