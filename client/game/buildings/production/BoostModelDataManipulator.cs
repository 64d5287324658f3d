using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

public sealed class BoostModelDataManipulator(IBoostModelSetters model, BoostsUpdatedSignal.Trigger updated)
    : IBoostModelDataManipulator
{
    public void SetActiveBoosts(List<ActiveBoostVO> boosts)
    {
        model.SetActiveBoosts(boosts);
        updated.Fire();
    }
}
