/*
 * Turns one StageConfigurationVO into the base name, price and stages of an evolving building. The
 * constructor fills a dictionary keyed by stage id, and MaxStage is worked out from those keys on
 * each read.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Evolving;

public interface IEvolvingBuildingStageConfiguration
{
    string BaseName { get; }

    IReadOnlyDictionary<int, IEvolvingBuildingStage> Stages { get; }

    /// <summary>The price of evolving by one stage. The first resource is an item from the player's inventory.</summary>
    ResourceCollection Costs { get; }

    int MaxStage { get; }
}

public sealed class EvolvingBuildingStageConfiguration : IEvolvingBuildingStageConfiguration
{
    private readonly Dictionary<int, IEvolvingBuildingStage> stages = [];

    public EvolvingBuildingStageConfiguration(StageConfigurationVO vo)
    {
        BaseName = vo.baseName;
        Costs = ResourceCollectionBuilder.From(vo.costs);
        // A missing list gives no stages. Of two stages with the same id, the later one wins.
        foreach (var stage in vo.stages ?? [])
            stages[stage.id] = new EvolvingBuildingStage(stage);
    }

    public string BaseName { get; }

    public IReadOnlyDictionary<int, IEvolvingBuildingStage> Stages => stages;

    public ResourceCollection Costs { get; }

    /// <summary>
    /// Stages 1, 2 and 3 give 3. Without stages, DefaultIfEmpty supplies 0, as Max would throw on
    /// an empty sequence.
    /// </summary>
    public int MaxStage => Math.Max(0, stages.Keys.DefaultIfEmpty().Max());
}
