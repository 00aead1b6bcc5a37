using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Something that the loading screen has to tell the player before the game goes on, with one button to answer.</summary>
internal static class Notice
{
    /// <summary>A closed one in the lower half of the screen, below the island.</summary>
    public static T AddNotice<T>(this Area area) where T : Component, ILayout, new()
    {
        var made = area.Add<T>().At(0, 60, 960, 900, Corner.Bottom);
        made.Object.SetActive(false);
        made.Object.Add<CanvasGroup>();
        made.Object.Add(new Animator { Plan = WindowMotion.Plan });
        return made;
    }

    /// <summary>Ribbon, picture, heading and sentence; the rest of the column is for the caller.</summary>
    public static Area AddTexts(Area area, string icon, string title, string? heading, string description)
    {
        var frame = area.Window("", 960, 900).WithoutCloseButton();
        frame.Title.AtLoader(title);
        var content = frame.Content.Box("texts").AsColumn(Gap.Small, new Padding(Gap.Wide)).Inset(bottom: 190);
        content.RaisedIcon(icon, 160);
        if (heading is not null) content.Heading("", TextSize.Headline, TextAlign.Middle).AtLoader(heading);
        content.Description("", TextSize.Large, TextAlign.Middle).AtLoader(description);
        return content;
    }

    public static Button AddAnswer(Area area, string text)
    {
        var answer = area.Button("", size: ButtonSize.Main, textSize: TextSize.Title).At(0, 74, 640, from: Corner.Bottom);
        answer.Label.AtLoader(text);
        return answer;
    }
}
