using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

public sealed class RoyalRestorationUpgradeButtonBehavior(IResourceModelDataProvider resources)
    : AbstractMoveAndUpgradeButtonBehaviour
{
    private int Needed => UpgradeRequirements.Costs.GetValueFor(ResourceType.ROYAL_RESTORATION);

    private bool HasRestoration => resources.HasEnoughResourceFor(ResourceType.ROYAL_RESTORATION, Needed);

    public override bool IsValid() => Needed > 0;

    public override bool GetEnabled() => HasRestoration && Means.HasEnoughResources(UpgradeRequirements);

    public override string GetDescriptionText() =>
        HasRestoration ? "" : this._("RESTORATION_SPELL|You require a Royal Restoration to upgrade this building.");

    public override void OnClick()
    {
        if (FitsAtCurrentPosition())
            ExecuteUpgradeAction();
        else
            SwitchToUpgradeAndMoveMode();
    }
}
