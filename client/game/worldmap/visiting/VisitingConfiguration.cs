/*
 * Wires up the visiting feature: its signals, the commands with the VisitingController methods
 * that carry them out, and the models with the interfaces they serve. Through onlyFor, the setters
 * are meant for VisitingController and the raw models for their data providers, so other classes
 * read through the providers. The street provider declared here works out sprites from the streets
 * in the visiting model.
 */
using Tessary.Client.Core.Content.DownloadScreen;
using Tessary.Client.Core.Content.Strategies;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Streets;

namespace Tessary.Client.Game.WorldMap.Visiting;

public interface IVisitingStreetDataProvider : IStreetDataProvider
{
    /// <inheritdoc cref="BaseStreetDataProvider.GetSpriteIndex"/>
    int GetSpriteIndex(ICityEntity entity);
}

public sealed class VisitingStreetDataProvider(IVisitingStreetModel streets)
    : BaseStreetDataProvider(streets), IVisitingStreetDataProvider
{
    /// <summary>
    /// Only streets that the model already holds count, because none are scheduled in a visited
    /// city.
    /// </summary>
    protected override bool HasScheduledStreetAtPosition(GridPosition position, string connectionStrategyID) => false;

    /// <summary>
    /// Finds the street by the entity's position, so SetStreets has to run before a sprite index is
    /// asked for.
    /// </summary>
    protected override IStreetGridData? GetStreetGridData(ICityEntity entity) =>
        StreetPlacementModel.GetStreetAtPosition(entity.Position);
}

public sealed class VisitingConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<VisitedPlayersCityDataChangedSignal>();
        // Bound as a signal despite its name: it derives from Signal, and VisitedCityMediator
        // subscribes to it instead of a controller method carrying it out.
        Signal<VisitedCityStartLoadingBuildingsCommand>();
        Signal<VisitedCityBuildingsLoadedSignal>();
    }

    protected override void BindCommands()
    {
        Command<VisitCityCommand>().To((VisitingController c) => c.VisitPlayer);
        // Executed by VisitingGameState when it opens without a stored city.
        Command<RequestVisitedPlayersCityCommand>().To((VisitingController c) => c.LoadOtherPlayerCityData);
        Command<UnloadVisitedCityCommand>().To((VisitingController c) => c.ResetVisitedCity);
    }

    protected override void BindModels()
    {
        Model<VisitedPlayersCityModel>()
            .As<IVisitedPlayersCityModelGetters>(onlyFor: typeof(VisitedPlayersCityDataProvider))
            .As<IVisitedPlayersCityModelSetters>(onlyFor: typeof(VisitingController));
        // The getters interface that this class also implements is not bound here, since that
        // binding belongs to the model above.
        Model<VisitedPlayersCityDataProvider>().As<IVisitedPlayersCityDataProvider>();
        Model<VisitingStreetModel>()
            .As<IVisitingStreetModel>(onlyFor: typeof(VisitingStreetDataProvider))
            .As<IVisitingStreetSetter>(onlyFor: typeof(VisitingController));
        Model<VisitingStreetDataProvider>().As<IVisitingStreetDataProvider>();
        Model<CurrentCityDataProvider>().As<ICurrentCityDataProvider>().As<IShownCity>();
        Model<InterruptedVisit>().As<IInterruptedVisit>();
    }
}
