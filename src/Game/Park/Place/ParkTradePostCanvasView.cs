using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The sign over a trade post: it can be built, it is working, or its credits wait. A tap on it counts as one on the post.</summary>
public sealed class ParkTradePostCanvasView : Component
{
    /// <summary>World units for one of the interface.</summary>
    private const float Scale = .085f;

    /// <summary>World units towards the camera, so that no roof cuts through it.</summary>
    private const float Forward = 16;

    private SceneObject _buildIcon = null!, _rewardIcon = null!;
    private TextLabel _rewardText = null!;
    private TimerTag _timer = null!;
    private BoxCollider _bubbleBox = null!;
    private double _shownReward = -1;
    private long _shownSeconds = -1;

    /// <summary>The upper edge of its bubble, in the world.</summary>
    public Vector3 Top => Pose.ToWorld(_bubbleBox.Centre + Vector3.UnitY * (_bubbleBox.Size.Y / 2));

    internal static ParkTradePostCanvasView Build(SceneObject top)
    {
        var canvas = Canvas.InWorld("sign", top, Scale);
        canvas.Pose.Angles = MainCameraView.Angles;
        canvas.Pose.Position = top.Pose.Position - canvas.Pose.Forward * Forward;
        canvas.Layer = TapLayer.ParkTradePost;
        var area = Area.On(canvas, Theme.Factory);
        var (build, reward) = (TownSign.Bubble(area, "sign/build"), TownSign.Bubble(area, "currency/park"));
        build.Sticker("new.unlock.prestige", Tint.Green).At(-30, -20, from: Corner.TopRight);
        var view = new ParkTradePostCanvasView
        {
            _buildIcon = build.Object,
            _rewardIcon = reward.Object,
            _rewardText = reward.Label(size: TextSize.Heading).At(0, -Gap.Small, 190, from: Corner.Bottom),
            _timer = area.TimerTag(textSize: TextSize.Body).At(0, 10, from: Corner.Middle),
            _bubbleBox = canvas.Add(new BoxCollider { Centre = new Vector3(0, 70, 0), Size = new Vector3(130, 150, 10) }),
        };
        foreach (var graphic in canvas.GetAllBelow<Graphic>(inactiveToo: true)) graphic.TakesHits = false;
        canvas.Add(view).ShowOnly(null);
        return view;
    }

    public void SetBuildIconActive(bool isActive) => ShowOnly(isActive ? _buildIcon : null);

    public void SetReward(double credits)
    {
        if (credits != _shownReward) _rewardText.Text = "+" + Utils.ShortStringRound(credits);
        _shownReward = credits;
        ShowOnly(_rewardIcon);
    }

    public void SetTimer(long seconds)
    {
        seconds = TimeFormatter.UpToMinute(seconds);
        if (seconds != _shownSeconds) _timer.Show(seconds);
        _shownSeconds = seconds;
        ShowOnly(_timer.Object);
    }

    private void ShowOnly(SceneObject? sign)
    {
        _buildIcon.SetActive(sign == _buildIcon);
        _rewardIcon.SetActive(sign == _rewardIcon);
        _timer.Object.SetActive(sign == _timer.Object);
        _bubbleBox.Enabled = sign == _buildIcon || sign == _rewardIcon;
    }
}
