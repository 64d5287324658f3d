using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

public interface IBoostModelSetters
{
    /// <summary>Replaces all boosts. Of two records for one kind the later counts.</summary>
    void SetActiveBoosts(List<ActiveBoostVO>? boosts);
}
