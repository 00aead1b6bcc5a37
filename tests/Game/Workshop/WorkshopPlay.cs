namespace Velmora.Game.Tests;

/// <summary>What the tests of the workshop do again and again.</summary>
internal static class WorkshopPlay
{
    public const ProductType Panel = ProductType.ProductType1, Goods = ProductType.UnifiedProduct;
    public const ProductType Wood = ProductType.BuildMaterial1, Bricks = ProductType.BuildMaterial2;
    public const string Window = nameof(WorkshopWindow), HudButton = nameof(ActivateWorkshopButton);

    /// <summary>A workshop that stands, with the materials that it was given; luck adds nothing to its rewards but a rare box.</summary>
    public static GameSetup Built(bool isFirstOrder = false, int tier = 3) =>
        new GameSetup { Tier = tier, Crystals = 100, Medals = 0, ManagerCoins = 0 }
            .Saved("workshop.stage", 3)
            .Saved("workshop.anyOrderDone", !isFirstOrder)
            .Sheet<WorkshopBasicGameData>(static row => row.ExpressOrdersData.AppearChance = 0)
            .Sheet<WorkshopBlueprintData>(static row => row.PercentHard = 0);

    extension(GameDriver game)
    {
        public IWorkshop Workshop => game.Get<IWorkshop>();

        public (int Goods, int Wood, int Bricks) Materials =>
            (game.Workshop.GetCollectedMaterialByType(Goods), game.Workshop.GetCollectedMaterialByType(Wood),
                game.Workshop.GetCollectedMaterialByType(Bricks));

        public void AcceptBlueprint()
        {
            game.Click(HudButton);
            game.Click($"{Window}/accept");
        }

        /// <summary>Runs the first offer through all its stages, up to its reward.</summary>
        public void BuildBlueprint()
        {
            game.Workshop.CollectMaterials(Panel, 60);
            game.Workshop.AddPurchasedMaterials(Wood, 30);
            game.Workshop.AddPurchasedMaterials(Bricks, 30);
            game.AcceptBlueprint();
            game.Click($"{Window}/launch");
            game.Click($"{Window}/skip");
            game.Pass(1);
        }

        /// <summary>Takes the reward in the town, and waits until its cards and the helicopter have gone.</summary>
        public void ClaimBlueprint()
        {
            game.Tap(nameof(WorkshopRewardClaimButton));
            game.SkipUntil(() => !game.Get<WorkshopWindow>().OpenForbidden, within: 60);
            game.Skip(15);
            game.CloseWindows();
        }
    }
}
