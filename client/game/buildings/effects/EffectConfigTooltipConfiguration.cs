namespace Tessary.Client.Game.Buildings.Effects;

[Place(137)]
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
