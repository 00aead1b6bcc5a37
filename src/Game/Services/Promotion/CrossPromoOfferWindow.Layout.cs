/*
 * Builds the one dialog that serves both as offer and as reward: picture, texts, prize and two
 * buttons. Build only creates the parts and keeps them in fields; Initialize then wires the
 * clicks, and ShowWindow fills in the game and leaves either the play or the get button active.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class CrossPromoOfferWindow
{
    [SceneData] private Image _icon = null!;
    [SceneData] private TextLabel _nameText = null!, _descriptionText = null!;
    [SceneData] private RewardRow _reward = null!;
    [SceneData] private Button _closeBtn = null!, _playBtn = null!, _getBtn = null!;

    public void Build(Area area)
    {
        var frame = area.Dialog("head.crosspromo");
        _closeBtn = frame.CloseButton;
        _icon = frame.Content.Stage(Backdrop.Blue, 440).Hero("offer/promotion");
        var body = frame.Content.Body(edge: Gap.Wide);
        _nameText = body.Message(size: TextSize.Large);
        _descriptionText = body.Description(size: TextSize.Medium, align: TextAlign.Middle);
        _reward = body.Rewards(240);
        _playBtn = body.Button("play.crosspromo", size: ButtonSize.Main).Named("play");
        _getBtn = body.Button("get.UI", Tint.Yellow, size: ButtonSize.Main).Named("get");
    }
}
