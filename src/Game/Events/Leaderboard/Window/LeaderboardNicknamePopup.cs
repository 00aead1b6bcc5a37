using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Asks for the name and the face under which the player takes part in events.</summary>
[Window]
public sealed partial class LeaderboardNicknamePopup : PanelBase
{
    public const int NicknameLimit = 10;

    private CityEventType _initFor;
    private IList<string> _avatars = [];
    private int _selected;
    private Action<string, string>? _onContinue;

    public LeaderboardNicknamePopup() => ReplaceOthers = false;

    private string Nickname => _inputField.Text.Trim();

    public override void Initialize() => ViewHolder.AddView(this, 0);

    /// <summary>Takes the city's colours and offers the first of the faces; for the same city the offer stays as it was.</summary>
    public void InitAvatars(CityEventType currentType, IList<string> avatars)
    {
        if (currentType == _initFor) return;
        (_initFor, _avatars) = (currentType, avatars);
        BuildFor(currentType);
        _inputField.Changed.Add(_ => _continueButton.Interactable = Nickname.Length > 0);
        _inputField.Submitted.Add(Continue);
        _continueButton.Clicked.Add(Continue);
        foreach (var (index, item) in _items.Index())
        {
            item.Button.Clicked.Add(() =>
            {
                Select(index);
                _inputField.Focus(); // the player may type on
            });
        }
        foreach (var (item, avatar) in _items.Zip(avatars)) item.Init(PictureOf(avatar));
    }

    /// <summary>Without a city there is nothing to take part in.</summary>
    public override void Activate()
    {
        if (_form is null) return;
        _inputField.SetSilently("");
        _continueButton.Interactable = false;
        Select(0);
        base.Activate();
        if (Activated) _inputField.Focus();
    }

    /// <param name="onContinue">Hears the nickname and the avatar's id.</param>
    public void SetOnContinueButtonCallback(Action<string, string> onContinue) => _onContinue = onContinue;

    private void Continue()
    {
        if (Nickname.Length == 0) return;
        CloseQuiet();
        _onContinue?.Invoke(Nickname, _avatars[_selected]);
    }

    private static Sprite PictureOf(string avatar) => Sprites.Get(LeaderboardAvatars.IconOf(avatar)!);

    private void Select(int selected)
    {
        _selected = selected;
        foreach (var (index, item) in _items.Index()) item.SetActiveCheckmark(index == selected);
        if (selected < _avatars.Count) _portrait.Sprite = PictureOf(_avatars[selected]);
    }
}
