namespace Velmora.Engine;

/// <summary>What the window reports of mouse, touch and keyboard, kept until the frame reads it.</summary>
public static class InputFeed
{
    internal static void Deliver() { }
}
