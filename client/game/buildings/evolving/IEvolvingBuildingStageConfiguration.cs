using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Evolving;

public interface IEvolvingBuildingStageConfiguration
{
    string BaseName { get; }

    IReadOnlyDictionary<int, IEvolvingBuildingStage> Stages { get; }

    /// <summary>The first kind is the item that a stage takes.</summary>
    ResourceCollection Costs { get; }

    int MaxStage { get; }
}
