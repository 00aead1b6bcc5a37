using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class RateUsPopup
{
    [SceneData] private readonly List<Button> _rejectButtons = [];
    [SceneData] private WindowFrame _reviewWindow = null!, _sadWindow = null!;
    [SceneData] private Button _likeButton = null!, _dislikeButton = null!, _tellUsButton = null!;

    public void Build(Area area)
    {
        _reviewWindow = area.Dialog("head.rateus").WithoutCloseButton();
        var stage = _reviewWindow.Content.Stage(Backdrop.Blue, 420);
        stage.Prop("sign/star", -250, 50, 190, -16);
        stage.Prop("sign/star", 250, 50, 190, 16);
        stage.Hero("sign/star");
        var question = _reviewWindow.Content.Body(edge: Gap.Wide);
        question.Message("desc.rateus");
        var answers = question.EqualRow(Gap.Medium).Sized(height: 132);
        _dislikeButton = answers.Button("dislike.rateus", Tint.White, size: ButtonSize.Large).Named("dislike");
        _likeButton = answers.Button("like.rateus", size: ButtonSize.Large).Named("like");
        AddReject(question);

        _sadWindow = area.Dialog("head.sad.rateus").WithoutCloseButton().Hidden();
        _sadWindow.Content.Stage(Backdrop.Blue, 420).Hero("sign/support");
        var plea = _sadWindow.Content.Body(edge: Gap.Wide);
        plea.Message("desc.sad.rateus");
        _tellUsButton = plea.Button("write.settings", Tint.Teal, size: ButtonSize.Large).Named("tell us");
        AddReject(plea);
    }

    private void AddReject(Area body) =>
        _rejectButtons.Add(body.Centred().Button("later.rateus", Tint.White, size: ButtonSize.Small).Sized(360).Named("later"));
}
