using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Hovers over the site of a machine that has come with the player's tier, and tells what it waits for until it is for sale.</summary>
public sealed class ComingSiteSign : Component
{
    private const float Height = 7;

    [SceneData] private Sign _need = null!;

    public static ComingSiteSign Build(SceneObject site, string icon) => TownSign.Build(site, Height, new(230, 210), area =>
    {
        var bubble = TownSign.Bubble(area, icon);
        bubble.Icon("sign/lock", 56).At(-12, 12, from: Corner.BottomRight);
        // Below, where it hides no price of a site behind this one.
        return new ComingSiteSign { _need = bubble.Tag("", textSize: TextSize.Body).At(0, -56, from: Corner.Bottom) };
    });

    public void Say(Phrase need) => _need.Say(need);
}
