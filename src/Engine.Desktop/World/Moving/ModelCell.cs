using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>The picture of a moving model: where it lies in the atlas, and where its lower left corner is, seen from the model's place.</summary>
/// <param name="Density">Pixels for one world unit.</param>
internal readonly record struct ModelCell(int Page, int PageEdition, PixelBox Box, Vector2 Low, float Density)
{
    /// <summary>Clear pixels around the model.</summary>
    public const int Margin = 1;

    /// <summary>What the atlas has set aside for it: its box, or more where it has moved into the room of another.</summary>
    public PixelBox Room { get; init; }

    /// <summary>Differs from picture to picture, also in the same room.</summary>
    public ulong Number { get; init; }

    /// <summary>Whether it needs no stretching worth seeing at this density, or cannot be any sharper.</summary>
    public bool IsSharp(float density) => MathF.Abs(density / Density - 1) < .01f || density > Density && IsLargest;

    private bool IsLargest => Math.Max(Box.Width, Box.Height) >= ModelPainter.Largest * 9 / 10;
}
