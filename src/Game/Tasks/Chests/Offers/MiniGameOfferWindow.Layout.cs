namespace Velmora.Game;

public sealed partial class MiniGameOfferWindow : ILayout
{
    private Area _rows = null!;

    public void Build(Area area)
    {
        var content = area.Dialog("miniGame.offers.head").Content;
        var stage = content.Stage(Backdrop.Violet, 460);
        stage.Hero(Hero);
        stage.Prop("ticket/minigame", -300, 90, 190, -12);
        stage.Prop("sign/key", 300, 90, 170, 10);
        CountDownIn(stage.Timer());
        var body = content.Body(Gap.Medium);
        body.Message("miniGame.offers.desc");
        _rows = body.Column(Gap.Medium);
    }
}
