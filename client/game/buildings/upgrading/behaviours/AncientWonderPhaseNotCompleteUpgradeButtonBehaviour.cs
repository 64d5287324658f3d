using Tessary.Client.Game.Buildings.Wonders;

namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

/// <summary>A wonder must be filled with runes or knowledge first.</summary>
public class AncientWonderPhaseNotCompleteUpgradeButtonBehaviour(IAncientWondersDataProvider wonders) : AbstractUpgradeButtonBehaviour
{
    protected bool IsWonder => CurrentCityEntity.CityEntityConfig.Type == CityEntityType.ANCIENT_WONDER;

    protected IPhase? Phase => wonders.GetPhase(CurrentCityEntity.CityEntityConfig.BaseEntityName);

    public override bool IsValid() => IsWonder && Phase?.PhaseStatus != PhaseStatus.Complete;

    public override string GetDescriptionText() =>
        this._("You need to invest all required Knowledge Points in the Research tab first");
}
