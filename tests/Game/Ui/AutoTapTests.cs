using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class AutoTapTests : IDisposable
{
    private const double Frame = .005;

    private readonly WorldGame _game = new();
    private readonly AutoTapSoftMoneyButton _price;
    private readonly List<double> _purchases = [];

    public AutoTapTests()
    {
        _price = _game.Host.AddCanvas().Row().At(400, 900).Price<AutoTapSoftMoneyButton>();
        _game.Host.Pass(3);
        _price.onClick.Add(() => _purchases.Add(Clock.Time));
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_purchase_and_every_milestone_shorten_the_wait_until_the_finger_lets_go()
    {
        var pace = GameDataBase.Load<GameData>(GameDataBase.GameDataID)._basicGameData[0].AutoTapData;
        float first = pace.IntervalMod0MacroLevels, last = pace.IntervalMod2MacroLevels;
        float[] divisors = [first, first, pace.IntervalMod1MacroLevels, last, last];
        _price.onClick.Add(() => _price.MacroLevel++);
        for (int hold = 0; hold < 2; hold++)
        {
            _purchases.Clear();
            double begin = Clock.Time;
            _game.Host.Press(_price.Object);
            _game.Host.Step(400, Frame);
            _game.Host.Release(TestHost.PointOf(_price.Object));

            Assert.Equal(pace.StartDelay, _purchases[0] - begin, 2 * Frame);
            for (int click = 1; click <= divisors.Length; click++)
            {
                double wait = pace.TapInterval / divisors[click - 1] * pace.MaxTapCount / click;
                Assert.Equal(wait, _purchases[click] - _purchases[click - 1], 2 * Frame);
            }
        }
    }

    [Fact]
    public void What_cannot_be_paid_yet_is_bought_as_soon_as_it_can_while_the_finger_rests_on_it()
    {
        var purse = EntryPoint.Controllers.Get<ISoftCurrency>();
        purse.AddSoftCurrency("", "", 20 - purse.SoftCurrBalance);
        _price.SetPrice(10);
        _price.onClick.Add(() => purse.SoftCurrencyPurchase(10));
        _game.Host.Press(_price.Object);
        _game.Host.Pass(5);
        Assert.Equal(2, _purchases.Count);

        purse.AddSoftCurrency("", "", 10);
        _game.Host.Pass(.5);
        Assert.Equal(3, _purchases.Count);
    }

    [Fact]
    public void A_purchase_is_seen_and_heard_and_leaves_no_button_pressed_even_if_it_was_the_last()
    {
        var face = _price.ActualButton!.Face!;
        var resting = face.Sprite;
        _game.Host.Press(_price.Object);
        _game.Host.StepUntil(() => _purchases.Count == 1);
        _game.Host.Step(3);
        Assert.Contains("UpgradeButtonClick", _game.Ears.Heard);

        _game.Host.StepUntil(() => _purchases.Count == 2);
        Assert.NotEqual(resting, face.Sprite);
        _price.Object.SetActive(false);
        _game.Host.Release(TestHost.PointOf(_price.Object));
        _price.Object.SetActive(true);
        _game.Host.Step();
        Assert.Equal(resting, face.Sprite);
    }
}
