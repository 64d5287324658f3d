/*
 * Turns the production boosts configured for a building's base name into rows, one for each
 * resource that a boost targets.
 */
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Infos.Rows;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Factories;

public sealed class ResourceProductionBoostInfoFactory(IEffectConfigModelDataProvider effectConfigs) : BuildingInfoFactory
{
    /// <summary>
    /// An effect with two targets gives two rows with the same factor, that of the current level. A
    /// missing list of effects counts as empty.
    /// </summary>
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject) =>
        from effect in effectConfigs.GetEffectConfigsByConfigBaseName(subject.Current.BaseEntityName) ?? []
        where effect.EffectName == EffectActionName.RESOURCE_PRODUCTION_BOOST
        from target in effect.Targets
        select CreateRow<ResourceProductionBoostInfoRow>(
            subject, ResourceType.GetResourceTypeForString(target), effect.GetFactorByLevel(subject.Current.Level));
}
