using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The pictures, colours and words by which a player knows the city of an event.</summary>
internal static class CityLook
{
    public static string IconOf(CityEventType city) => "event/" + city.LowerName();

    /// <summary>A view of its town.</summary>
    public static string PictureOf(CityEventType city) => "event/view." + city.LowerName();

    public static Phrase NameOf(CityEventType city) => TextOf("name.event", city);

    /// <summary>A text of which every city has its own.</summary>
    public static Phrase TextOf(string key, CityEventType city, params object[] values) => Phrase.Of($"{key}.{city.LowerName()}", values);

    /// <summary>A stage that the frame of its windows stands out from.</summary>
    public static Backdrop BackdropOf(CityEventType city) => city switch
    {
        CityEventType.Sky => Backdrop.Violet,
        CityEventType.Asia => Backdrop.Teal,
        _ => Backdrop.Sea,
    };

    /// <summary>The way to a goal, in a white rim and in the colours of the place.</summary>
    public static Bar GoalBar(this Area area, float height)
    {
        var bar = area.Bar(height: height, textSize: height * .58f);
        bar.Get<Image>()!.Sprite = area.Theme.Sprite("event/track");
        bar.Fill.Sprite = area.Theme.Sprite("event/fill");
        return bar;
    }
}
