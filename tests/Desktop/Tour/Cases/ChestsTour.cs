/*
 * Plays one game of chests with a fixed roll, then meets the offer that follows it. Setup writes
 * the sequence into the game's sheet, and Play opens one cube for each entry of that same array,
 * so the two cannot drift apart. The offer window is expected only after the table is closed.
 */
using System.Numerics;
using Velmora.Driver;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>A game of chests is played to its end, and brings the bundles.</summary>
public sealed class ChestsTour() : TourCase(typeof(MiniGameOfferWindow))
{
    protected override Vector2 Shape => RealGame.Wide;

    private const string Table = nameof(MiniGameUILayout), Show = nameof(LootboxOpenAnimationView);

    private static readonly ItemType[] Items = [ItemType.Rare, ItemType.Key, ItemType.Rare, ItemType.Key];

    /// <summary>
    /// Only the first variant gets the fixed sequence. The saved tickets pay for the game, and the
    /// saved session count stands at 2 before it.
    /// </summary>
    protected override GameSetup Setup => new GameSetup { Tier = 5, Crystals = 500 }
        .Sheet<ChestItemsVariantData>(static set =>
            set.ChestItemVariantCollectionData[0].ItemSequence = Array.ConvertAll(Items, static item => new ChestItemSequenceData { Item = item }))
        .Saved("miniGameTickets", 3)
        .Saved("shop.miniGameOffers", new MiniGameOffersSnapshot { MiniGameSessionCount = 2 });

    protected override void Play()
    {
        Game.Click(nameof(ActivateMiniGameButton));
        Game.See($"{Table}/play");
        Game.Picture("before a game");
        Game.Click($"{Table}/play");
        for (int cube = 1; cube <= Items.Length; cube++)
        {
            Game.SeeNo($"{Table}/cubes blocker");
            // Before the fourth cube the open ones show Rare, Key, Rare: one of the two keys is
            // still hidden.
            if (cube == Items.Length) Game.Picture("one key is missing");
            Game.Click($"{Table}/cube {cube}");
            Game.See($"{Table}/cube {cube}/ChestItemPicture");
        }
        Game.SeeNo($"{Table}/boxes");
        Game.Picture("opening");

        SkipCards();
        Game.Click($"{Show}/close");
        Game.See($"{Table}/play");
        Game.Picture("back in the room");
        Game.Click($"{Table}/close");
        LookAt<MiniGameOfferWindow>();
        Close<MiniGameOfferWindow>();
    }
}
