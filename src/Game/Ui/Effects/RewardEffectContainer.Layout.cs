using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class RewardEffectContainer
{
    public void Build(Area area)
    {
        var background = area.Box("background").Inset();
        _shade = background.Object.Add(new Image
        {
            Sprite = new Sprite("shade", new(100), new Plate(new PlateLayer(Colour.White))), TakesHits = true, Colour = Colour.Hex("1E0A24", 0),
        });
        _blackBackground = background.Object.Add(new Button());
        background.Object.SetActive(false);
        // What one card held flies off from behind the next.
        FlyingMoney = area.Add<FlyingMoneyEffectHolder>();
        _cards = area.Box("cards").Inset();
    }
}
