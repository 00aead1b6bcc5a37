using System.Globalization;

namespace Velmora.Engine;

/// <summary>Where an animator may go on, when, and in how many seconds the poses mix.</summary>
internal sealed record AnimatorWay(string To, AnimatorTest[] Tests, double After, double Blend);

/// <summary>Compares a parameter with a number; flags and triggers that are set count as 1.</summary>
internal sealed record AnimatorTest(string Name, char Relation, double Number)
{
    public int Parameter { get; } = Animator.Id(Name);

    public static AnimatorTest Parse(string text)
    {
        int at = text.IndexOfAny(['=', '<', '>']);
        if (at >= 0) return new AnimatorTest(text[..at].Trim(), text[at], double.Parse(text[(at + 1)..], CultureInfo.InvariantCulture));
        return text[0] == '!' ? new AnimatorTest(text[1..], '=', 0) : new AnimatorTest(text, '>', 0);
    }

    public bool Holds(double value) => Relation switch
    {
        '<' => value < Number,
        '>' => value > Number,
        _ => value == Number,
    };
}
