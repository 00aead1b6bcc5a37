using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class RewardAdButton
{
    private const string AdIcon = "sign/advert", CouponIcon = "ticket/advert";

    [SceneData] private Sign _ticketCountText = null!;
    [SceneData] private TooltipButton _hint = null!;
    [SceneData] private TextLabel _timerText = null!;
    [SceneData] private Image _loadingIcon = null!;

    private ButtonLook Look => ActualButton!.Look;

    /// <summary>Gives a violet button of the kit its other faces: with tickets, waiting for the advert, and resting.</summary>
    internal static RewardAdButton On(Button button)
    {
        var face = button.Face!.Get<Area>()!;
        var look = button.Look;
        var loading = face.Icon("sign/loading", look.Icon!.Rect.Size.Y);
        loading.Object.Add(new RotateWithSpeed { RotationAxis = -Vector3.UnitZ, RotationSpeed = 360 });
        loading.Object.SetActive(false);
        var timer = face.Text("button/grey", "", look.Label.Size);
        timer.Object.SetActive(false);
        // Close above a button in a card may stand a name.
        var (edge, beyond) = look.Size == ButtonSize.Medium ? (Corner.BottomLeft, 20) : (Corner.TopLeft, 30);
        return button.Object.Add(new RewardAdButton
        {
            ActualButton = button,
            _loadingIcon = loading,
            _timerText = timer,
            _ticketCountText = face.Sticker("", Tint.Blue).At(-8, -beyond, from: edge),
            // Above it, a window tells what it pays.
            _hint = TooltipButton.Hint(Area.On(button.Object, face.Theme), default, below: button.Object.GetAbove<WindowFrame>() is not null),
        });
    }
}
