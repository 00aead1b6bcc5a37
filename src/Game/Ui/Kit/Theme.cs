using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The place whose colours a window wears: the factory, the park or the city of an event.</summary>
public sealed record Theme(string Name)
{
    public static readonly Theme
        Factory = new("factory"), Space = new("space"), Sky = new("sky"), Asia = new("asia"), Water = new("water"), Park = new("park");

    /// <summary>Not a place: the violet frame of the VIP club.</summary>
    public static readonly Theme Vip = new("vip");

    /// <summary>The town in which the player is: what stands there looks as it does in no other.</summary>
    public static Theme Here => Variant.Current.Length > 0 ? new(Variant.Current) : Factory;

    /// <summary>The city of an event that it belongs to; none for all others.</summary>
    public CityEventType City => Enum.TryParse(Name, ignoreCase: true, out CityEventType city) ? city : CityEventType.None;

    public static Theme Of(CityEventType city) => city == CityEventType.None ? Factory : new(city.LowerName());

    /// <summary>What something of this place is called in another one.</summary>
    internal string Exchange(string name, Theme other)
    {
        if (name.EndsWith('@' + Name, StringComparison.Ordinal)) name = name[..^(Name.Length + 1)];
        return name.Contains('@', StringComparison.Ordinal) ? name : $"{name}@{other.Name}";
    }

    internal Sprite Sprite(string name) => Sprites.Get($"{name}@{Name}");

    internal TextStyle Text(string name) => TextStyles.Find($"{name}@{Name}");
}
