/*
 * Lays out one participant's card in Build and repaints it in UpdateValues. The list lends its
 * rows to other participants, so UpdateValues sets each varying part anew on every call; a part
 * written only for the player would stay behind on a rival. Build has to run first, since it
 * assigns the fields.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A rival or the player: rank, face, name and score. The player's card is golden.</summary>
public sealed class LeaderboardItem : Component, ILayout
{
    [SceneData] private Area _card = null!;
    [SceneData] private TextLabel _rank = null!, _name = null!, _soft = null!, _debugInfo = null!;
    [SceneData] private Image _avatar = null!;
    [SceneData] private Sign _you = null!;

    public void Build(Area area)
    {
        _card = area.Card().Inset().AsRow(Gap.Medium, new Padding(Gap.Medium, Gap.Large, 0, 0));
        _rank = _card.Heading(size: TextSize.Large, align: TextAlign.Middle).Sized(82);
        _avatar = _card.Plate("leaderboard/avatar").Icon("avatar/fox", 66).At(0, 0, from: Corner.Middle);
        _name = _card.Heading(size: 40).Fill();
        _name.Raw = true;
        _soft = _card.Heading(size: 42, align: TextAlign.Right);
        _debugInfo = _card.Bad(size: TextSize.Small).At(220, -Gap.Tight, from: Corner.BottomLeft);
        _you = _card.Sticker("you.leaderboard", Tint.Green, TextSize.Medium).At(290, -Gap.Medium, from: Corner.TopRight);
    }

    public void UpdateValues(ParticipantViewData data)
    {
        _card.Recolour(data.IsPlayer ? Tint.Yellow : Tint.White);
        _rank.Text = $"{data.Rank}";
        // A null avatar gets the picture of nobody, so a reused row can't keep the face of the
        // participant before.
        _avatar.Sprite = Sprites.Get(data.Avatar ?? "avatar/nobody");
        _name.Text = data.ParticipantName;
        _soft.Text = data.Score;
        _debugInfo.Text = data.DebugInfo;
        _you.Object.SetActive(data.IsPlayer);
    }
}
