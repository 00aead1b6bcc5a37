namespace Velmora.Game;

/// <summary>Which character speaks a text of the lessons.</summary>
public sealed class TutorialCharacterData : IGDDDataTypeString
{
    /// <summary>The key of the text.</summary>
    public string TextID = "";

    /// <summary>The name of the tutor's picture.</summary>
    public string CharacterSprite = "";

    public string ID => TextID;
}
