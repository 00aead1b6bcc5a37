using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class AutoTapTests : IDisposable
{
    private const double Frame = .005;

    private readonly WorldGame game = new();
    private readonly AutoTapSoftMoneyButton price;
    private readonly List<double> purchases = [];

    public AutoTapTests()
    {
        price = game.Host.AddCanvas().Row().At(400, 900).Price<AutoTapSoftMoneyButton>();
        game.Host.Pass(3);
        price.onClick.Add(() => purchases.Add(Clock.Time));
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Every_purchase_and_every_milestone_shorten_the_wait_until_the_finger_lets_go()
    {
        var pace = GameDataBase.Load<GameData>(GameDataBase.GameDataID)._basicGameData[0].AutoTapData;
        float[] divisors = [pace.IntervalMod0MacroLevels, pace.IntervalMod0MacroLevels, pace.IntervalMod1MacroLevels, pace.IntervalMod2MacroLevels, pace.IntervalMod2MacroLevels];
        price.onClick.Add(() => price.MacroLevel++);
        for (int hold = 0; hold < 2; hold++)
        {
            purchases.Clear();
            double begin = Clock.Time;
            game.Host.Press(price.Object);
            game.Host.Step(400, Frame);
            game.Host.Release(TestHost.PointOf(price.Object));

            Assert.Equal(pace.StartDelay, purchases[0] - begin, 2 * Frame);
            for (int click = 1; click <= divisors.Length; click++)
                Assert.Equal(pace.TapInterval / divisors[click - 1] * pace.MaxTapCount / click, purchases[click] - purchases[click - 1], 2 * Frame);
        }
    }

    [Fact]
    public void A_purchase_is_seen_and_heard_and_leaves_no_button_pressed_even_if_it_was_the_last()
    {
        var face = price.ActualButton!.Face!;
        var resting = face.Sprite;
        game.Host.Press(price.Object);
        game.Host.StepUntil(() => purchases.Count == 1);
        game.Host.Step(3);
        Assert.Contains("UpgradeButtonClick", game.Ears.Heard);

        game.Host.StepUntil(() => purchases.Count == 2);
        Assert.NotEqual(resting, face.Sprite);
        price.Object.SetActive(false);
        game.Host.Release(TestHost.PointOf(price.Object));
        price.Object.SetActive(true);
        game.Host.Step();
        Assert.Equal(resting, face.Sprite);
    }
}
