using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps the phrase of a label and shows it in the player's language, until the label is given another text.</summary>
public class TextLocalizationComponent : Component
{
    [SceneData] private TextLabel? _text;
    [SceneData] private Phrase _phrase;

    /// <summary>What the label was given last; null before the first time.</summary>
    [SceneData] private string? _shown;

    /// <summary>The one on the same object unless it is set.</summary>
    public TextLabel Text { get => _text ??= Get<TextLabel>()!; init => _text = value; }

    /// <summary>What takes the places of {0}, {1} and so on.</summary>
    public object[] Params { get => _phrase.Values; set => _phrase = Phrase.Of(LocalizationKey, value); }

    /// <summary>A new one shows at once.</summary>
    public string LocalizationKey
    {
        get => _phrase.Key;
        set
        {
            _phrase = Phrase.Of(value, Params);
            if (Object?.Scene is not null) UpdateText();
        }
    }

    /// <summary>Costs nothing while the label shows this phrase already.</summary>
    public void Say(Phrase phrase)
    {
        if (phrase == _phrase && Text.Text == _shown) return;
        _phrase = phrase;
        UpdateText();
    }

    public void SetData(string desiredString) => Text.Text = _shown = desiredString;

    public void UpdateText() => SetData(_phrase.ToString());

    internal void FollowLanguage()
    {
        if (_shown is null || Text.Text == _shown) UpdateText();
    }

    protected override void OnCreate()
    {
        LocalizationController.Follow(this);
        FollowLanguage();
    }

    protected override void OnDestroy() => LocalizationController.Forget(this);
}
