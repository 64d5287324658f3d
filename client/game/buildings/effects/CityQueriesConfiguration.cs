/*
 * Registers implementations under the interfaces that other classes request. `BonusProvider` takes
 * its calculators, formatters and sprite resolver from the bindings made here.
 */
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>Binds the classes that provide data about builders, premium prices and effects.</summary>
public sealed class CityQueriesConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<EffectConfigTooltipSpriteResolver>().As<IEffectConfigTooltipSpriteResolver>();
        Model<EffectSpriteResolver>().As<IEffectSpriteResolver>();
        // One model has two interfaces: the reading one is open to all, and the writing one is
        // limited to the startup parser, which keeps other classes from changing the constants.
        Model<PremiumConstantsModel>()
            .As<IPremiumConstantsModel>().As<IPremiumConstantsSetter>(onlyFor: typeof(PremiumConstantsStartupParser));
        Model<PremiumCostsCalculator>().As<IPremiumCostsCalculator>();
        Model<WorkersDataProvider>().As<IWorkersDataProvider>();
        Model<BonusValueCalculationProvider>().As<IBonusValueCalculationProvider>();
        Model<BonusValueFormattingProvider>().As<IBonusValueFormattingProvider>();
        Model<BonusProvider>().As<IBonusProvider>();
    }
}
