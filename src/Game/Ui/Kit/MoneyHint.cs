using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells a mouse that rests on an amount what this money is for. The bubble is made for the first one who asks.</summary>
public sealed class MoneyHint : Component, IHoverHandler
{
    private static readonly Phrase Coins = "use.coins.hud";

    private TooltipButton? _bubble;

    /// <summary>The icon of the money, or a text with such icons.</summary>
    [field: SceneData] internal Graphic Money { get; init; } = null!;

    /// <summary>At the upper edge of the screen there is no room above it.</summary>
    [field: SceneData] internal bool IsBelow { get; init; }

    /// <summary>Said of this amount alone, below what the money is for.</summary>
    public Phrase Remark { private get; set; }

    public void OnHover(bool over)
    {
        if (!over) return;
        if (_bubble is not null)
        {
            _bubble.Say(Words);
            return;
        }
        _bubble = TooltipButton.Hint(Get<Area>() ?? Area.On(Object, Object.GetAbove<Area>()!.Theme), Words, IsBelow);
        _bubble.OnHover(true);
    }

    private Phrase Words => Phrase.Lines(Money is TextLabel text ? UsesIn(text) : UseOf(((Image)Money).Sprite), Remark);

    /// <summary>An icon may be that of another place.</summary>
    internal static Phrase UseOf(Sprite? icon) => icon?.Name.Split('@')[0] switch
    {
        "currency/hard" => "use.crystals.hud",
        "currency/manager" => "coins.info.managers",
        "currency/medal" => "use.medals.hud",
        "currency/park" => "use.credits.hud",
        "ticket/advert" => "description.coupons.shop",
        "ticket/minigame" => "use.tickets.hud",
        "dice/move" => "offer.hint.dice",
        "material/wood" => Phrase.Of("use.material.hud", Phrase.Of("material1.workshop")),
        "material/bricks" => Phrase.Of("use.material.hud", Phrase.Of("material2.workshop")),
        "sign/experience" => "use.experience.hud",
        { } name when Enum.GetValues<CityEventType>().Any(city => Game.Money.CoinOf(city) == name) => Coins,
        _ => default,
    };

    /// <summary>A line for each currency, with its icon. Everybody knows coins: beside other money they need no word.</summary>
    private static Phrase UsesIn(TextLabel text)
    {
        Sprite[] known = [.. text.Pictures.Distinct().Where(static icon => !UseOf(icon).IsEmpty)];
        if (known.Length > 1) known = [.. known.Where(static icon => UseOf(icon) != Coins)];
        return known.Select(static icon => Phrase.Plain("{0} {1}", Game.Money.Icon(icon.Name), UseOf(icon)))
            .Aggregate(default(Phrase), Phrase.Lines);
    }
}
