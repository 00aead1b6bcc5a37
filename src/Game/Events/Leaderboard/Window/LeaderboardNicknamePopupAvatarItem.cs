/*
 * Builds a button with a face, a frame and a tick, and leaves the choice to the popup: the item
 * does not remember whether it is chosen, so the popup's Select has to tell all items whenever the
 * selection moves.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A face that the player can choose.</summary>
public sealed class LeaderboardNicknamePopupAvatarItem : Component, ILayout
{
    private Image _frame = null!, _avatarImage = null!, _checkmark = null!;

    public Button Button { get; private set; } = null!;

    public void Build(Area area)
    {
        Button = area.PlateButton("choice/off", out var face).Inset();
        // Kept because choosing a face swaps this sprite.
        _frame = face.Get<Image>()!;
        _avatarImage = face.Icon("avatar/fox", 122).At(0, 19, from: Corner.Top);
        _checkmark = face.RaisedIcon("sign/tick", 68).At(-12, -12, from: Corner.TopRight);
    }

    public void Init(Sprite avatar) => _avatarImage.Sprite = avatar;

    public void SetActiveCheckmark(bool state)
    {
        _frame.Sprite = Sprites.Get(state ? "choice/on" : "choice/off");
        _checkmark.Object.SetActive(state);
    }
}
