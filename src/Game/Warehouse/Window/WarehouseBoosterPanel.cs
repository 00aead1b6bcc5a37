/*
 * Builds a small row that offers a booster for hard money and, while the booster runs, shows its
 * remaining time instead. In creates the row with its widgets, Init gives the button its price and
 * click handler, and Show then switches between the two looks from the state it is handed.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A booster for crystals: what it costs and how long it lasts, or how long it still runs.</summary>
public sealed class WarehouseBoosterPanel : Component
{
    private TextLabel _effect = null!;
    private Sign _timer = null!;
    private HardMoneyButton _hardBuyButton = null!;
    /// <summary>
    /// Null until the first Show, and null equals no pair, so the first call draws in any case.
    /// </summary>
    private (bool IsRunning, int Seconds)? _shown;

    public static WarehouseBoosterPanel In(Area row, Tint tint, string icon, string name)
    {
        var banner = row.SmallBanner(tint).AsRow(Gap.Tight, new Padding(Gap.Small, Gap.Small, 0, Gap.Tight)).Named(name);
        banner.Icon(icon, 88);
        var lines = banner.Column(Gap.Tight).Fill();
        lines.Text($"button/{tint.Name()}.small", name, TextSize.Body, TextAlign.Left);
        return banner.Object.Add(new WarehouseBoosterPanel
        {
            _effect = lines.Text("tag", default, TextSize.Small, TextAlign.Left),
            _timer = lines.Row().Timer(default, tint),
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
        bool isRunning = booster.DoubleTimeUsed;
        // The cast drops the fraction, so 59.9 and 59.2 both give 59 and the second call returns
        // early below.
        int seconds = isRunning ? (int)booster.Remaining : booster.HardDuration;
        if (_shown == (isRunning, seconds)) return;
        _shown = (isRunning, seconds);
        _hardBuyButton.SetActiveOptimize(!isRunning);
        _effect.SetActiveOptimize(!isRunning);
        // Hides the row made around the timer in In, not just the sign itself.
        _timer.Object.Parent.SetActiveOptimize(isRunning);
        if (isRunning) _timer.Say(Phrase.Plain("<sprite=0> {0}", Phrase.Time(seconds)));
        else _effect.Say(Phrase.Plain("{0}{1}", seconds / 60, Phrase.Of("longminutes")));
    }
}
