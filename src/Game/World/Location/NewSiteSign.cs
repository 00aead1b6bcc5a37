using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Hovers over the site of a machine that has come with the player's tier, until the machine is for sale.</summary>
public sealed class NewSiteSign : Component
{
    private const float Height = 7;

    public static NewSiteSign Build(SceneObject site, string icon) => TownSign.Build(site, Height, new(230, 210), area =>
    {
        TownSign.Bubble(area, icon).Sticker("new.unlock.prestige", Tint.Green, TextSize.Medium).At(0, -34, from: Corner.Top);
        return new NewSiteSign();
    });
}
