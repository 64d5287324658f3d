using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

/// <summary>Used if an ancient wonder still needs runes or knowledge points before it can be upgraded.</summary>
public class AncientWonderPhaseNotCompleteUpgradeButtonBehaviour(IAncientWondersDataProvider wonders)
    : AbstractUpgradeButtonBehaviour
{
    protected bool IsWonder => CurrentCityEntity.CityEntityConfig.Type == CityEntityType.ANCIENT_WONDER;

    protected IPhase? Phase => wonders.GetPhase(CurrentCityEntity.CityEntityConfig.BaseEntityName);

    public override bool IsValid() => IsWonder && Phase?.PhaseStatus != PhaseStatus.Complete;

    public override string GetDescriptionText() =>
        this._("You need to invest all required Knowledge Points in the Research tab first");
}

public sealed class PrestigeUpgradeButtonBehaviour : AbstractUpgradeButtonBehaviour
{
    public override bool IsValid() => !Means.HasEnoughPrestige(UpgradeRequirements);

    public override string GetText() => this._("Get Prestige");

    public override Sprite? GetIcon() => Sprites.GetSpriteForResource(ResourceType.PRESTIGE);

    public override string GetDescriptionText() => this._("Build more Amuni settlement buildings to gain prestige");
}

public sealed class ProvisionResourceUpgradeButtonBehaviour : AbstractUpgradeButtonBehaviour
{
    public override bool IsValid() => !Means.HasEnoughOfProvisionResources(UpgradeRequirements);
}

public sealed class StorageCapReachedUpgradeButtonBehaviour(IBaseSpriteResolver icons) : AbstractUpgradeButtonBehaviour
{
    public override bool IsValid() => Means.HasRequirementsExceedingResourceCaps(UpgradeRequirements);

    public override string GetText() => this._("Not enough storage capacity");

    public override Sprite? GetIcon() => icons.GetResearchIcon();
}

public sealed class UpgradeAvailableUpgradeButtonBehaviour : AbstractUpgradeButtonBehaviour
{
    public override bool IsValid() => true;

    /// <summary>
    /// Disabled if resources are missing. If the player can buy them with diamonds, <see cref="PremiumUpgradeButtonBehaviour"/>
    /// is used instead.
    /// </summary>
    public override bool GetEnabled() => Means.HasEnoughResources(UpgradeRequirements);

    public override void OnClick() => ExecuteUpgradeAction();
}

public sealed class WorkerRequiredUpgradeButtonBehaviour(IWorkersDataProvider workers, ICityModelDataProvider city)
    : AbstractUpgradeButtonBehaviour
{
    public override bool IsValid() => workers.GetFreeWorkers() < NextLevelCityEntityConfig.Requirements.Workers;

    public override string GetText() =>
        workers.IsMaxWorkerUpgradeReached() && city.GetWorkerHut() is { } hut ? hut.CityEntityConfig.Name : this._("Add Builder");

    public override bool GetEnabled() => city.GetWorkerHut() is { } hut && !hut.IsInConstructionOrUpgrading();

    public override void OnClick() => OpenDialog.Execute(
        DialogConstants.CityEntityWorkerHut, city.GetWorkerHut()!, DialogConstants.TabWorkerHut,
        closeGroup: DialogCloseGroup.BUILDING_UPGRADE);
}
