using Tessary.Client.Game.Buildings.Wonders;

namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

public sealed class AncientWonderMissingRelicsButtonBehaviour(IAncientWondersDataProvider wonders)
    : AncientWonderPhaseNotCompleteUpgradeButtonBehaviour(wonders)
{
    public override bool IsValid() =>
        IsWonder && Phase?.PhaseStatus == PhaseStatus.Complete && !Means.HasEnoughRelics(UpgradeRequirements);

    public override string GetDescriptionText() => "";
}
