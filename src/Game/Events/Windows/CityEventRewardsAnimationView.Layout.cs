/*
 * Builds the scenery behind the cards and keeps its images in fields. SetType puts the city's
 * sprites into them later, so Build has to run before it.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class CityEventRewardsAnimationView
{
    public override void Build(Area area)
    {
        const float BeyondAnyWindow = -3000, Rim = 8;
        // Negative insets push the hall out past the edges of the area.
        _backgroundImg = area.Solid("event/hall").Inset(BeyondAnyWindow, -500, BeyondAnyWindow, -500).Get<Image>()!;
        area.Rays(0, -215, .14f);
        var photo = area.Plate("event/photo").At(0, 290, from: Corner.Bottom);
        _sky = photo.Plate("event/backdrop.round").Inset(Rim, Rim, Rim, Rim).Get<Image>()!;
        _view = photo.Box("view").Inset(Rim, Rim, Rim, Rim).Object.Add(new Image());
        AddLogo(photo.Box("logo").At(0, -64, 140, 140, Corner.Bottom));
        base.Build(area);
    }

    /// <summary>The sign of the city between two twigs.</summary>
    private void AddLogo(Area logo)
    {
        // Side -1 puts a twig at x -108 and mirrors it by its negative scale; side 1 puts the
        // other at 108 unmirrored.
        foreach (int side in (int[])[-1, 1])
            logo.RaisedIcon("event/wreath", 130).At(side * 108, 0, from: Corner.Middle).Rect.LocalScale = new(side, 1, 1);
        _logo = logo.Plate("hud/bubble").Inset().Icon("reward/unknown", 92).At(0, 0, from: Corner.Middle);
    }
}
