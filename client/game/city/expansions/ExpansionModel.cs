using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Expansions;

/// <summary>The current offers of new land, one for each way to get it. An offer is null until the server sends it.</summary>
public interface IExpansionModelDataProvider
{
    PremiumExpansionConfig? PremiumExpansionConfig { get; }

    ProvinceExpansionConfig? ProvinceExpansionConfig { get; }

    ResearchExpansionConfig? ResearchExpansionConfig { get; }

    ItemExpansionConfig? ItemExpansionConfig { get; }

    /// <summary>The positions of all locked blocks of land that border on the city, sorted by X, then by Y.</summary>
    List<GridPosition> GetExpansionLocations();
}

public interface IExpansionModelSetters
{
    /// <summary>
    /// Stores offers of new land. Keeps only the latest offer for each way to get land, such as diamonds or research.
    /// </summary>
    void SetExpansionConfigs(List<CityEntityExpansionVO>? expansions);
}

public sealed class ExpansionModel(
    ICityMapSizeModel mapSize, IUnlockedAreasModel unlockedAreas, ExpansionSignals.ExpansionChangedSignal.Trigger changed)
    : InvalidatableModel, IExpansionModelDataProvider, IExpansionModelSetters
{
    public PremiumExpansionConfig? PremiumExpansionConfig { get; private set; }

    public ProvinceExpansionConfig? ProvinceExpansionConfig { get; private set; }

    public ResearchExpansionConfig? ResearchExpansionConfig { get; private set; }

    public ItemExpansionConfig? ItemExpansionConfig { get; private set; }

    public List<GridPosition> GetExpansionLocations()
    {
        List<GridPosition> locations = [];
        for (var x = 0; x < mapSize.GetWidth(); x += ExpansionUnlockedArea.EXPANSION_SIZE)
        {
            for (var y = 0; y < mapSize.GetHeight(); y += ExpansionUnlockedArea.EXPANSION_SIZE)
            {
                var block = new ExpansionUnlockedArea(new GridPosition(x, y));
                if (!unlockedAreas.IsGridPositionWithinUnlockedAreas(block.Position) &&
                    unlockedAreas.GetAllUnlockedAreas().Any(area => area.SharesEdge(block)))
                    locations.Add(block.Position);
            }
        }

        return locations;
    }

    public void SetExpansionConfigs(List<CityEntityExpansionVO>? expansions)
    {
        foreach (var record in expansions ?? [])
        {
            var offer = CityEntityConfigFactory.Instance.CreateConfig(record);
            PremiumExpansionConfig = offer as PremiumExpansionConfig ?? PremiumExpansionConfig;
            ProvinceExpansionConfig = offer as ProvinceExpansionConfig ?? ProvinceExpansionConfig;
            ResearchExpansionConfig = offer as ResearchExpansionConfig ?? ResearchExpansionConfig;
            ItemExpansionConfig = offer as ItemExpansionConfig ?? ItemExpansionConfig;
            changed.Fire();
        }
    }

    public override void Invalidate()
    {
        PremiumExpansionConfig = null;
        ProvinceExpansionConfig = null;
        ResearchExpansionConfig = null;
        ItemExpansionConfig = null;
    }
}
