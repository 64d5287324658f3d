/*
 * Loads the effect tooltip rows from static data and binds the model that keeps them. The
 * controller passes the rows of EFFECT_CONFIG_TOOLTIP to SetConfigs, and the data provider reads
 * them back through the getter interface, which offers no way to replace them.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Buildings.Effects;

public sealed class EffectConfigTooltipStaticDataController(IEffectConfigTooltipModelManipulator model)
    : StaticDataController<EffectConfigMetadataTooltipVO>(StaticDataConfiguration.EFFECT_CONFIG_TOOLTIP)
{
    protected override void SetConfigModelInternal(List<EffectConfigMetadataTooltipVO> rows) => model.SetConfigs(rows);
}

public sealed class EffectConfigTooltipConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<EffectConfigTooltipModel>()
            .As<IEffectConfigTooltipModelGetter>().As<IEffectConfigTooltipModelManipulator>()
            .FilledBy<EffectConfigTooltipStaticDataController>();
        Model<EffectConfigTooltipModelDataProvider>().As<IEffectConfigTooltipModelDataProvider>();
    }
}
