namespace Velmora.Game;

/// <summary>Who else works for a machine, besides those who work for all of them.</summary>
/// <param name="MedalManager">The club's manager of just this kind of machine.</param>
/// <param name="TreeEntities">What a tree can be good for so that the machine earns more.</param>
/// <param name="OfficeEffects">What a thing in the office can do for it.</param>
public sealed record IncomeHelpers(VipManagerType MedalManager, string[] TreeEntities, params PlayerOfficeItemEffectType[] OfficeEffects);
