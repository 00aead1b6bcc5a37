using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The place over a building where its earnings rise, one text for each payment.</summary>
public sealed class TextMoneyEffectContainer : MoneyEffectBase
{
    private readonly Queue<TextMoneyEffect> _textMoneyEffects = new();

    /// <summary>What is earned there; the money of the city unless it is set.</summary>
    [field: SceneData] public string? Icon { get; init; }

    public override void EnableMoneyEffect(double amount) => Take().EnableMoneyEffect(amount);

    public override void EnableMoneyEffectRound(double amount) => Take().EnableMoneyEffectRound(amount);

    private TextMoneyEffect Take()
    {
        if (_textMoneyEffects.TryDequeue(out var idle)) return idle;
        var made = TextMoneyEffect.Build(Object, Icon);
        made.Completed.Add(() => _textMoneyEffects.Enqueue(made));
        return made;
    }
}
