namespace Velmora.Engine;

/// <summary>Everything that moves by itself between the frame hooks: tweens, clips, animators, walkers and particles.</summary>
internal static class Moving
{
    public static void Advance()
    {
        Tweens.Advance();
    }
}
