namespace Velmora.Game.Tests;

/// <summary>What a player does in the game of chests.</summary>
internal static class ChestPlay
{
    public const string Table = nameof(MiniGameUILayout);

    extension(GameDriver game)
    {
        public IMiniGameController Chests => game.Get<IMiniGameController>();

        public int ChestTickets => game.Get<IMiniGameTicketsCurrency>().MiniGameTicketsBalance;

        public MiniGameRoot ChestRoom => game.Get<LocationView>().GetMiniGameRoot()!;

        public OfficeCollection OfficeThings => ((PlayerOfficeController)game.Get<IPlayerOfficeInventory>()).Collection;
    }

    public static GameSetup ChestSetup(int tickets, int sessions = 0, int crystals = 0, bool lessons = false) =>
        new GameSetup { Tier = 5, Crystals = crystals, Lessons = lessons }
            .Saved("miniGameTickets", tickets)
            .Saved("miniGameSnapshot", new MiniGameSnapshot { SessionCount = sessions });

    /// <summary>Every game hides these: K for a key, Q for quantity, R for a rare item.</summary>
    public static GameSetup Hiding(this GameSetup setup, string items) => setup.Sheet<ChestItemsVariantData>(set =>
    {
        foreach (var result in set.ChestItemVariantCollectionData)
            result.ItemSequence = [.. items.Select(static letter => new ChestItemSequenceData { Item = (ItemType)"KQR".IndexOf(letter) })];
    });

    public static void TurnCube(this GameDriver game, int number)
    {
        game.SkipUntil(() => game.ChestRoom.WaitsForTap, within: 10);
        game.Click($"{Table}/cube {number}");
    }

    /// <summary>Turns the other cubes over until the chest has opened, and sees the boxes to their end.</summary>
    /// <param name="title">What stands above them, if that matters.</param>
    public static void FinishChestGame(this GameDriver game, string title = "")
    {
        var session = game.ChestRoom.Session!;
        int[] turned = [.. session.Turned.Select(static turned => turned.Cube)];
        foreach (int cube in Enumerable.Range(0, MiniGameUILayout.CubeCount).Except(turned).Take(session.Roll.Items.Length - turned.Length))
            game.TurnCube(cube + 1);
        game.SkipUntil(() => LootboxesController.IsLootboxWindowActive, within: 10);
        game.Skip(2);
        if (title.Length > 0) Assert.Contains(title, game.Texts(nameof(LootboxOpenAnimationView)));
        game.Get<LootboxOpenAnimationView>().ShowAfterStages();
        game.Skip(2);
        game.Click($"{nameof(LootboxOpenAnimationView)}/close");
        game.Until(() => MiniGameController.IsGameActive || game.Get<ITutorialBehaviour>().IsShowingTutorial);
        game.Pass(.1);
    }
}
