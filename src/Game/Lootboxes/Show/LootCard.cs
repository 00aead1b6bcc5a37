using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The large card of one reward. It flies out of the box, turns its face to the player, and later goes up to the rest.</summary>
public sealed class LootCard : Component, ILayout
{
    public const double LeavingTime = .3;

    /// <summary>Seconds that the player waits for a picture at most.</summary>
    private const double Patience = 3;

    private const string Open = "Open", Close = "Close";

    private static readonly AnimatorPlan Motion = new AnimatorPlan()
        .State(Open, new Clip(Open, .5).With(Ease.OutQuad).Alpha(1, 1).Y((0, -560), (.3, 24), (.5, 0)).TurnZ((0, -18), (.3, 3), (.5, 0))
            .ScaleY((0, .2), (.3, 1.12), (.5, 1)).ScaleX((0, .02), (.12, .2), (.3, 1.12), (.5, 1)))
        .State(Close, new Clip(Close, LeavingTime).With(Ease.InQuad).Y(0, 460).Scale(1, .12).Alpha(1, 1, 0));

    private Area _frame = null!, _ground = null!;
    private Image _icon = null!;
    private TextLabel _name = null!;
    private Sign _sort = null!, _amount = null!, _level = null!;
    private Bar _cards = null!;
    private Animator _animator = null!;
    private CanvasGroup _group = null!;
    private double _latest;

    /// <summary>What is awaited can be seen at its best, or has been waited for long enough.</summary>
    public bool IsReady => !Object.ActiveSelf || !_group.IsWaiting || Clock.RealTime >= _latest;

    public void Build(Area area)
    {
        _group = area.Sized(480, 690).Object.Add<CanvasGroup>();
        _frame = area.Solid("lootbox/card.rare").Inset();
        _frame.Get<Image>()!.TakesHits = false;
        _ground = _frame.Plate("lootbox/ground.rare").Across(28, 28, 28, 406);
        _ground.Plate("lootbox/rays.card").Inset().Get<Image>()!.Colour = Colour.White.WithAlpha(.5f);
        _icon = _ground.Icon("reward/unknown", 380).At(0, 0, from: Corner.Bottom);
        _level = _frame.Sign("rarity/rare.level", "tag", default, TextSize.Heading, new Padding(30, 30, 0, 4))
            .At(0, 398, height: 66, from: Corner.Top);
        var words = _frame.Box("words").AsColumn(Gap.Tight).Inset(38, 466, 38, 60);
        _name = words.Text("rarity/rare", default, TextSize.Title).Sized(height: 76);
        _cards = words.Bar(tint: Tint.Blue, height: 62, textSize: TextSize.Heading);
        _cards.Glides = false;
        _sort = area.Sticker(default, Tint.Violet, TextSize.Large).At(-34, -22).Turned(-6);
        _amount = area.Sticker(default, Tint.Blue, TextSize.Title).At(-40, -34, from: Corner.TopRight).Turned(7);
        _animator = area.Object.Add(new Animator { Plan = Motion });
    }

    /// <summary>It comes out of the box.</summary>
    public void Show(LootLook loot)
    {
        Fill(loot);
        Object.SetActive(true);
        _animator.Play(Open);
    }

    /// <summary>It is not seen itself, but has everything ready for the card that will soon show the same.</summary>
    public void Await(LootLook? loot)
    {
        Object.SetActive(loot is not null);
        if (loot is null) return;
        Fill(loot);
        _group.IsAwaited = true;
        _latest = Clock.RealTime + Patience;
    }

    public void Leave() => _animator.Play(Close);

    private void Fill(LootLook loot)
    {
        string rarity = loot.Rarity.Name();
        _frame.Get<Image>()!.Sprite = Sprites.Get($"lootbox/card.{rarity}");
        _ground.Get<Image>()!.Sprite = Sprites.Get($"lootbox/ground.{rarity}");
        _level.Get<Image>()!.Sprite = Sprites.Get($"rarity/{rarity}.level");
        _sort.Get<Image>()!.Sprite = loot.Rarity.Sticker();
        _name.Style = TextStyles.Find($"rarity/{rarity}");
        _icon.Sprite = _frame.Theme.Sprite(loot.Icon);
        // A person stands on the lower edge of the picture, a thing in its middle.
        _icon.At(0, loot.Cards is null ? 28 : 0, from: Corner.Bottom).Rect.Size = new(loot.Cards is null ? 330 : 390);
        _icon.ShowFragment(loot.Fragment);
        _name.Say(loot.Name);
        _sort.Say(loot.Sort);
        _level.Say(loot.Level);
        _amount.Text = "+" + loot.Amount;
        _cards.Object.SetActive(loot.Cards is not null);
        _cards.Show(loot.Cards?.Share ?? 0);
        _cards.Label.Say(loot.Cards?.Text ?? default);
    }
}
