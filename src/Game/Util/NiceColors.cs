/*
 * Holds a fixed palette of named colours in static read-only fields, shared by all callers.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The colours of the debug menu.</summary>
public static class NiceColors
{
    /// <summary>
    /// Parts run red, green, blue, up to 255: darkRed is 139 of red alone.
    /// </summary>
    public static readonly Colour
        emerald = new(26, 188, 156),
        orange = new(230, 126, 34),
        darkRed = new(139, 0, 0),
        darkPurple = new(142, 68, 173),
        pink = new(243, 104, 224),
        darkBlue = new(52, 31, 151),
        darkGrey = new(47, 54, 64),
        blue = new(0, 168, 255),
        green = new(76, 209, 55);
}
