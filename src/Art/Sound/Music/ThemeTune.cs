namespace Velmora.Art;

/// <summary>The tune that the whole game shares: a skip up the scale of the effects (f g a c), answered by a step down.</summary>
public static class ThemeTune
{
    public const string
        Home = "F6 | Bbmaj7 | Am7 | Dm7 | Gm7 | C9sus C7/E | F6 | Gm7 C9sus",
        HomeRest = "F6 | Bbmaj7 | Am7 | Dm7 | Gm7 | C9sus C7/E | F6 | F6",
        Away = "Bbmaj7 | Am7 | Gm7 | F6 | Bbmaj7 | Am7 | Gm7 | C9sus",
        Dream = "Ebmaj9 | F6 | Ebmaj9 | F6 | Dm7 | Gm7 | Bbmaj7 | C9sus",

        Skip = "f5 g5 a5.2 c6.3 a5 | f5.3 d5.3 -.2 | e5 f5 g5.2 a5.3 g5 | f5.3 c5.3 -.2 | d5 f5 g5.2 bb5.3 a5 | g5.3 e5 c5.2 d5.2 | f5.5 -.3 | -.8",
        Dance = "f5 g5 a5.2 c6.2 d6 c6 | f5.2 g5 f5 d5.4 | e5 f5 g5.2 a5.2 c6 a5 | f5.2 g5 f5 c5.4 | " +
            "d5 f5 g5.2 bb5.3 a5 | g5.2 a5 g5 e5.2 g5.2 | f5.6 -.2 | -.8",
        Sing = "d6.3 c6 a5.4 | c6.3 a5 g5.4 | bb5.3 a5 f5.2 g5.2 | a5.6 -.2 | d6.3 f6 d6.4 | c6.3 d6 c6.2 a5.2 | bb5.2 a5.2 g5.2 f5.2 | g5.6 -.2",
        Float = "g5.4 bb5.4 | a5.6 -.2 | g5.4 d6.4 | c6.6 -.2 | f5.2 g5.2 a5.4 | bb5.4 g5.4 | f5.2 g5.2 a5.4 | g5.6 -.2",
        Calm = "f5 g5 a5.2 c6.4 | f5.6 -.2 | e5 f5 g5.2 a5.4 | f5.6 -.2 | d5 f5 g5.2 bb5.4 | g5.4 e5.4 | f5.6 -.2 | -.8",

        // Small answers in the pauses of the melody.
        Answer = "-.8 | -.6 a5 c6 | -.8 | -.6 g5 a5 | -.8 | -.8 | -.5 c5 d5 f5 | g5.3 f5 d5.2 c5.2",
        Sparkle = "-.4 c6.2 f6.2 | -.8 | -.8 | -.4 f6.2 a5.2 | -.8 | -.8 | -.4 c6.2 d6.2 | f6.4 -.4";
}
