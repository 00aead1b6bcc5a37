using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// A booster for crystals: what it costs and how long it lasts, or how long it still runs. One that an advert has started can be prolonged,
/// so it shows both.
/// </summary>
public sealed class WarehouseBoosterPanel : Component
{
    private const float HintSize = 46;

    private TextLabel _effect = null!;
    private Sign _timer = null!, _running = null!;
    private TooltipButton _hint = null!;
    private HardMoneyButton _hardBuyButton = null!;
    private string _description = "";
    private (int Left, int HardDuration, bool IsProlonged)? _shown;

    /// <param name="description">What it does for so long.</param>
    public static WarehouseBoosterPanel In(Area row, Tint tint, string icon, string name, string description)
    {
        var banner = row.SmallBanner(tint).AsRow(Gap.Tight, new Padding(Gap.Small, Gap.Small, 0, Gap.Tight)).Named(name);
        var hint = Area.On(banner.Icon(icon, 88).Object, banner.Theme).Info(size: HintSize).At(-8, -8, from: Corner.TopLeft);
        var lines = banner.Column(Gap.Tight).Fill();
        lines.Text($"button/{tint.Name()}.small", name, TextSize.Body, TextAlign.Left);
        var running = banner.Sticker(default, Tint.Green, TextSize.Small).At(-8, -28, from: Corner.TopRight).Named("running");
        running.Label.Sheet = "timer";
        running.Label.PictureSize = 1;
        return banner.Object.Add(new WarehouseBoosterPanel
        {
            _hint = hint,
            _description = description,
            _effect = lines.Text("tag", default, TextSize.Small, TextAlign.Left),
            _timer = lines.Row().Timer(default, tint),
            _running = running,
            _hardBuyButton = banner.Price<HardMoneyButton>(ButtonSize.Small, iconSize: 40).Sized(132).Named("buy"),
        });
    }

    public void Init(int price, Action onBuy)
    {
        _hardBuyButton.SetPrice(price);
        _hardBuyButton.onClick.Add(onBuy);
    }

    public void Show((float Remaining, int HardDuration, bool DoubleTimeUsed) booster)
    {
        var (left, duration, isProlonged) = ((int)booster.Remaining, booster.HardDuration, booster.DoubleTimeUsed);
        if (_shown == (left, duration, isProlonged)) return;
        _shown = (left, duration, isProlonged);
        var time = left > 0 ? Phrase.Plain("<sprite=0> {0}", Phrase.Time(left)) : default;
        _hint.Say(Phrase.Of(_description, Phrase.Time(duration)));
        _hardBuyButton.SetActiveOptimize(!isProlonged);
        _effect.SetActiveOptimize(!isProlonged);
        _effect.Say(Phrase.Plain("{0}{1}", duration / 60, Phrase.Of("longminutes")));
        _timer.Object.Parent.SetActiveOptimize(isProlonged);
        _timer.Say(time);
        _running.Say(isProlonged ? default : time);
    }
}
