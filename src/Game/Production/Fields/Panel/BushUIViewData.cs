namespace Velmora.Game;

/// <summary>What is known of a tree that a field could grow.</summary>
/// <param name="Data">None for a place that is kept free.</param>
/// <param name="ConditionLocKey">Says why it cannot be planted; its parameter may be the key of a text, too.</param>
public sealed record BushUIViewData(TreeParametersData? Data, BushUIViewState State, string ConditionLocKey = "", string ConditionLocParamsLocKey = "")
{
    public string Condition => LocalizationController.Localize(
        ConditionLocKey, ConditionLocParamsLocKey.Length > 1 ? LocalizationController.Localize(ConditionLocParamsLocKey)! : ConditionLocParamsLocKey)!;
}
