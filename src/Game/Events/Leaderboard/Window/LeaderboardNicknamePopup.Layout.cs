/*
 * Builds the popup's form in the colours of one city. Nothing is made until InitAvatars meets a
 * new city and calls BuildFor, then attaches its handlers and fills in the faces; until then _form
 * is null and Activate returns at once.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class LeaderboardNicknamePopup : ILayout
{
    private const int Columns = 4, Rows = 2;

    private Area? _form;
    private Image _portrait = null!;
    private InputField _inputField = null!;
    private LeaderboardNicknamePopupAvatarItem[] _items = [];
    private Button _continueButton = null!;

    /// <summary>It is empty until the city is known.</summary>
    public void Build(Area area) { }

    private void BuildFor(CityEventType city)
    {
        // The old controls go with the old form, and their handlers too, so InitAvatars has to
        // attach them again after each call.
        _form?.Object.Destroy();
        _form = Get<Area>()!.In(Theme.Of(city));
        var content = _form.Dialog("head.nickname").Content;
        var stage = content.Stage(CityLook.BackdropOf(city), height: 380);
        stage.Prop("rank/second", -290, 30, 150, -14);
        stage.Prop("rank/first", 290, 30, 150, 14);
        _portrait = stage.Hero("avatar/fox");

        var body = content.Body(edge: Gap.Wide);
        body.Message("desc.nickname", TextSize.Medium);
        _inputField = body.Input(Phrase.Of("hint.nickname", NicknameLimit), NicknameLimit).Named("nickname");
        var grid = body.Centred().Grid(Columns, 190, 170);
        // Four columns by two rows give eight items, paired with the faces in order; a ninth face
        // would not be shown.
        _items = [.. Enumerable.Range(0, Columns * Rows).Select(_ => grid.Add<LeaderboardNicknamePopupAvatarItem>())];
        _continueButton = body.Button("continue.nickname", size: ButtonSize.Main).Named("continue");
        _continueButton.SayWhyGrey(static () => "require.nickname");
    }
}
