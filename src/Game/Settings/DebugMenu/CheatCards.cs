using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The cards that the debug menu is made of. Unlike all others they take any colour: testers tell them apart by it.</summary>
internal static class CheatCards
{
    public static readonly Colour Chosen = new(255, 211, 79);

    /// <summary>A row on a card, as high as its contents.</summary>
    public static Area Card(Area among, string name, Colour ground = default)
    {
        var card = among.Card(small: true).AsRow(Gap.Small, new Padding(Gap.Medium, Gap.Medium, Gap.Medium, Gap.Large)).FitHeight().Named(name);
        if (ground != default) card.Get<Image>()!.Colour = ground;
        return card;
    }

    public static Area Button(Area among, string text, Colour ground, Action onClick, float textSize = TextSize.Medium)
    {
        var card = Card(among, text, ground);
        Words(card, text, InkOn(ground), textSize, TextAlign.Middle).Fill();
        card.Get<Image>()!.TakesHits = true;
        card.Object.Add(new Button()).Clicked.Add(onClick);
        card.Object.Add<ClickSound>();
        return card;
    }

    public static TextLabel Words(Area card, string text, Colour ink, float size = TextSize.Medium, TextAlign align = TextAlign.Left)
    {
        var label = card.Heading(size: size, align: align);
        label.Wrap = true;
        label.SmallestSize = 0;
        label.Text = text;
        if (ink != default) label.Colour = ink;
        return label;
    }

    /// <summary>Black on light colours, white on dark ones; the kit's own on a card without a colour.</summary>
    public static Colour InkOn(Colour ground) =>
        ground == default ? default : ground.R + 2 * ground.G + ground.B > 1.5 * byte.MaxValue ? Colour.Black : Colour.White;
}
