namespace Velmora.Engine;

/// <summary>One character or small picture of a text, in the look that its tags give it.</summary>
public readonly record struct TextPart(int Rune, float Size, FontWeight Weight, bool Slanted, Colour Colour, float Advance)
{
    /// <summary>The rune of a small picture; a missing one leaves a gap.</summary>
    public const int Picture = 0xFFFC;

    /// <summary>The rune of a blank at which no line ends.</summary>
    public const int Gap = 0xA0;

    public Sprite? Sprite { get; init; }

    public bool EndsLine => Rune == '\n';

    public bool IsBlank => Rune is ' ' or '\t' or Gap or 0x3000 or 0x200B;
}
