namespace Velmora.Game;

/// <summary>Where there is no game of chests, the office is explained as soon as it opens, and comes with a box of modules.</summary>
internal sealed class PlayerOfficeStep : OfficeStepBase
{
    private const string Box = "ModuleSmallLootbox";

    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private ILootboxes _lootboxes = null!;
    [Inject] private IShopController _shopController = null!;
    [Inject] private PlayerOfficeTutorialWindow _explanation = null!;

    public override TutorialStep StepType => TutorialStep.PlayerOffice;

    public override bool CanStart => !Tutorial.GameData.IsMiniGameInTest && Office.IsInit;

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        Do(_explanation.Activate),
        Lock(_explanation),
        ClickOn(() => _explanation.OkButtonRect),
        Unlock(_explanation),
        Do(_explanation.CloseQuiet),
        Watch(GiveBox),
        Do(() => _shopController.ShowPlayerOfficeLootboxes(true)),
        OpenOffice(),
    ];

    private void GiveBox()
    {
        _analytics.OnLootboxAction("boss office", "tutorial", "tutorial", Box, 1, "free");
        _lootboxes.Open(Box, LootboxActionBy.free, onCompleted: null, noAnim: false);
        Tutorial.SetStepCompletedFlag(StepType, track: true);
    }
}
