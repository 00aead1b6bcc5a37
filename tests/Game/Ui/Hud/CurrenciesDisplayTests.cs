using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class CurrenciesDisplayTests
{
    [Fact]
    public void It_shows_the_balances_at_once_and_follows_them()
    {
        using var game = new WorldGame();
        var money = EntryPoint.DirectInjectNow<Money>();
        var display = ViewHolder.GetView<PanelHolder>()!.Get<Area>()!.Add<CurrenciesDisplay>();
        display.Init(new(money.Soft, money.Hard, money.ManagerCoins, money.Medals));
        Assert.Equal([$"{money.Soft.SoftCurrBalance}", "0", "0", "30"], Shown());

        money.Soft.AddSoftCurrency("", "", 12_500 - money.Soft.SoftCurrBalance);
        Assert.Equal("12.5k", Shown()[0]);

        string[] Shown() => [.. display.Object.GetAllBelow<TextLabel>().Select(label => label.Text)];
    }

    private sealed class Money
    {
        [Inject] public ISoftCurrency Soft { get; private set; } = null!;
        [Inject] public IHardCurrency Hard { get; private set; } = null!;
        [Inject] public IManagerPointCurrency ManagerCoins { get; private set; } = null!;
        [Inject] public IMedalCurrency Medals { get; private set; } = null!;
    }
}
