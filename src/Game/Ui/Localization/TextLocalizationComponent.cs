using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Gives a label its text by a key, in the player's language.</summary>
public class TextLocalizationComponent : Component, ILocalizationExpectant
{
    [SceneData] private TextLabel? _text;
    [SceneData] private string _localeId = "";

    /// <summary>The one on the same object unless it is set.</summary>
    public TextLabel Text { get => _text ??= Get<TextLabel>()!; init => _text = value; }

    /// <summary>What takes the places of {0}, {1} and so on.</summary>
    [field: SceneData] public object[] Params { get; set; } = [];

    /// <summary>A new one shows at once.</summary>
    public string LocalizationKey
    {
        get => _localeId;
        set
        {
            _localeId = value;
            if (Object?.Scene is null) return;
            LocalizationController.ChangeKey(this, value, Params);
            SetData(LocalizationController.Localize(value, Params));
        }
    }

    public void SetData(string desiredString) => Text.Text = desiredString;

    /// <summary>Shows the text without filling anything in.</summary>
    public void UpdateText() => SetData(LocalizationController.Localize(_localeId));

    protected override void OnCreate() => LocalizationController.LocalizeOnDataLoaded(this, Params);
}
