/*
 * Binds each model class to the interface its consumers ask for. Calculating, formatting and
 * assembling bonuses are three separate bindings.
 */
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Model.Bonuses;
using Tessary.Client.Game.Model.Premium;
using Tessary.Client.Game.Model.Provinces;
using Tessary.Client.Game.Model.Workers;
using Tessary.Client.Game.WorldMap;

namespace Tessary.Client.Game.Model;

/// <summary>What the city's windows and the HUD ask about builders, premium prices, bonuses and the world map.</summary>
[Place(48, 5)]
public sealed class CityQueriesConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        // Reading and writing go through separate interfaces of one model, and the setter is
        // reserved for CoreModelsStartupParser; another writer would have to be named here.
        Model<PremiumConstantsModel>()
            .As<IPremiumConstantsModel>().As<IPremiumConstantsSetter>(onlyFor: typeof(CoreModelsStartupParser));
        Model<PremiumCostsCalculator>().As<IPremiumCostsCalculator>();
        Model<WorkersDataProvider>().As<IWorkersDataProvider>();
        Model<BonusValueCalculationProvider>().As<IBonusValueCalculationProvider>();
        Model<BonusValueFormattingProvider>().As<IBonusValueFormattingProvider>();
        Model<BonusProvider>().As<IBonusProvider>();
        // Bound under its own class, so consumers ask for WorldMapAreaFactory itself.
        Model<WorldMapAreaFactory>().AsSelf();
        Model<WorldMapDataProvider>().As<IWorldMapDataProvider>();
    }
}
