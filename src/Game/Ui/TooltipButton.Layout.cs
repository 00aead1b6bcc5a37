using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class TooltipButton
{
    /// <summary>The narrow bubble of a resting mouse leaves the buttons beside its own free.</summary>
    internal const float Usual = 500, Narrow = 360;

    private static readonly AnimatorPlan Showing = new AnimatorPlan()
        .State("TooltipShow", new Clip("TooltipShow", .22).With(Ease.OutBack).Scale(.5, 1));

    /// <summary>A small button with its bubble below it.</summary>
    public void Build(Area area)
    {
        const float Size = 72;
        area.Sized(Size, Size);
        _actualButton = area.IconButton("sign/look", size: ButtonSize.Small, iconSize: 44).Inset();
        AddBubble(area.Box("bubble").At(0, Size + Gap.Large, height: 0, from: Corner.Top), Corner.Top);
    }

    /// <summary>Makes an area a blue dot with its bubble below it.</summary>
    internal static TooltipButton Dot(Area area, Phrase text)
    {
        var tooltip = new TooltipButton { _actualButton = area.InfoButton().Inset() };
        tooltip.AddBubble(area.Box("bubble").At(0, -Gap.Large, height: 0, from: Corner.Bottom), Corner.Top);
        tooltip.Say(text);
        return area.Object.Add(tooltip);
    }

    /// <summary>Gives any part a bubble above it, which a click opens beside what it does already.</summary>
    internal static TooltipButton Over(Area part)
    {
        var tooltip = new TooltipButton { _actualButton = part.Get<Button>() ?? part.AsButton() };
        tooltip.AddBubble(part.Box("bubble").At(0, -Gap.Large, height: 0, from: Corner.Top), Corner.Bottom);
        return part.Object.Add(tooltip);
    }

    /// <summary>Gives a part that has a use of its own a bubble above it, or below it, for a mouse that rests there.</summary>
    internal static TooltipButton Hint(Area part, Phrase text, bool below = false, float width = Narrow, Phrase name = default)
    {
        var tooltip = new TooltipButton { _opensUnderMouse = true };
        var (edge, pointAt) = below ? (Corner.Bottom, Corner.Top) : (Corner.Top, Corner.Bottom);
        tooltip.AddBubble(part.Box("bubble").At(0, -Gap.Large, height: 0, from: edge), pointAt, width, name);
        tooltip.Say(text);
        return part.Object.Add(tooltip);
    }

    /// <summary>A lock that covers a tile of the HUD. Its bubble above it begins with the name of what is locked, and what that is for.</summary>
    internal static TooltipButton Lock(HudTile tile, Phrase name, Phrase use)
    {
        var cover = tile.Face.Box("lock").Inset();
        cover.Object.Add(new Image { TakesHits = true });
        cover.Object.Add(new Greying { Picture = tile.Icon });
        cover.RaisedIcon("sign/lock", 72).At(0, 0, from: Corner.Middle);
        var tooltip = new TooltipButton { _actualButton = cover.Object.Add(new Button()), _opensUnderMouse = true };
        cover.Object.Add<ClickSound>();
        tooltip.AddBubble(cover.Box("bubble").At(0, -Gap.Wide, height: 0, from: Corner.Top), Corner.Bottom, name: name, use: use);
        return cover.Object.Add(tooltip);
    }

    private void AddBubble(Area place, Corner pointAt, float width = Usual, Phrase name = default, Phrase use = default)
    {
        _tooltipContent = place;
        (_pointAt, _fullWidth) = (pointAt, width);
        _tooltip = place.Tooltip("", width, pointAt, name, use).At(0, 0, from: pointAt);
        _tooltip.Object.Add(new Animator { Plan = Showing });
        place.Object.SetActive(false);
    }

    /// <summary>Takes the colour out of a picture for as long as it is shown itself.</summary>
    private sealed class Greying : Component
    {
        public Image Picture { get; init; } = null!;

        protected override void OnEnable() => Picture.Material = ButtonLook.Grey;

        protected override void OnDisable() => Picture.Material = null;
    }
}
