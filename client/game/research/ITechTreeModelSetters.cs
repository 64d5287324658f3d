using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Research;

public interface ITechTreeModelSetters
{
    /// <summary>Builds the tree anew from the technologies of that race whose feature is switched on.</summary>
    void InitTechnologiesWithFeatureFlags(
        IReadOnlyCollection<TechnologyVO>? technologies, Race? playerRace, IFeatureModelDataProvider features);

    void UpdateTechnology(TechnologyVO technology);
}
