using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Tells a mouse that rests on an amount what this money is for, and where more of it comes from. The bubble is made for the first one who asks.
/// </summary>
public sealed class MoneyHint : Component, IHoverHandler, IExplanation
{
    private TooltipButton? _bubble;

    /// <summary>The icon of the money, or a text with such icons.</summary>
    [field: SceneData] internal Graphic Money { get; init; } = null!;

    /// <summary>At the upper edge of the screen there is no room above it.</summary>
    [field: SceneData] internal bool IsBelow { get; init; }

    /// <summary>Said of an icon that is no money, such as a box.</summary>
    public Phrase Otherwise { private get; set; }

    public void OnHover(bool over)
    {
        if (!over) return;
        ClickedHint.AddTo(Object);
        bool isFirst = _bubble is null;
        var bubble = Fill();
        if (isFirst) bubble.OnHover(true);
    }

    public void Answer() => Fill().Answer();

    private TooltipButton Fill()
    {
        _bubble ??= TooltipButton.Hint(Get<Area>() ?? Area.On(Object, Object.GetAbove<Area>()!.Theme), default, IsBelow);
        _bubble.Say(Words);
        return _bubble;
    }

    private Phrase Words => AboutMoney is { IsEmpty: false } words ? words : Otherwise;

    private Phrase AboutMoney => Money is TextLabel text ? MoneyWords.AboutAllIn(text) : MoneyWords.About(((Image)Money).Sprite);
}
