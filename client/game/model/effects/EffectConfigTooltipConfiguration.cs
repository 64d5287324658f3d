/*
 * Binds the tooltip model behind separate read and write interfaces, names the static data
 * controller that fills it, and binds a provider for lookups.
 */
namespace Tessary.Client.Game.Model.Effects;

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
