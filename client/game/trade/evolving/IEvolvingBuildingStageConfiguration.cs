using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Trade.Evolving;

public interface IEvolvingBuildingStageConfiguration
{
    ResourceCollection Costs { get; }
}
