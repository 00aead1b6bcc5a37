namespace Velmora.Game;

/// <summary>Which club manager, trees and office effects raise the income of one machine.</summary>
/// <param name="MedalManager">The club's manager of just this kind of machine.</param>
/// <param name="TreeEntities">The entities of the trees that count for it.</param>
/// <param name="OfficeEffects">The office effects that count for it.</param>
public sealed record IncomeHelpers(VipManagerType MedalManager, string[] TreeEntities, params PlayerOfficeItemEffectType[] OfficeEffects);
