using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Buildings.Population;

/// <summary>A button that finishes a builder's work for diamonds, or buys another builder.</summary>
public sealed class WorkerSlotButtonBehaviour(
    IPremiumCostsCalculator premiumCosts,
    ICityEntityConfigsModelDataProvider configs,
    ICityResearchDataProvider research,
    IWorkersDataProvider workers,
    IPremiumHandler premium,
    CityUpgradeBuildingCommand upgradeBuilding,
    CityMapInstantFinishBuildingCommand instantFinish,
    CloseDialogTypeCommand closeDialog) : IButtonBehaviour
{
    private ICityEntity? entityInProgress;
    private int index;

    public bool IsLocked => index >= workers.GetMaxWorkers();

    /// <summary>The price on the button in diamonds, or null if there is nothing to buy.</summary>
    private int? Price => entityInProgress is not null
        ? premiumCosts.GetInstantFinishConstructionCosts(SecondsLeft(entityInProgress))
        : NextHut?.Requirements.Costs.GetValueFor(ResourceType.PREMIUM);

    /// <summary>The next level of the workers' hut. Null if that level does not add this slot's builder.</summary>
    private ICityEntityConfig? NextHut => index == workers.GetMaxWorkers()
        ? configs.GetEntityConfigsByTypeAndLevel(CityEntityType.WORKER_HUT, index + 1)
        : null;

    private bool NeedsResearch => NextHut is { } hut && !research.IsEntityResearched(hut);

    public void Set(ICityEntity? entity, int slotIndex)
    {
        entityInProgress = entity;
        index = slotIndex;
    }

    public void Apply(ButtonComponent button, Text description)
    {
        button.OverwriteOnClickListener(OnClick);
        button.SetText(GetText());
        button.SetButtonActive(GetEnabled());
        button.Node.SetActive(Price is not null);
        description.Text = GetDescriptionText();
    }

    public ButtonStyleType GetStyle() => ButtonStyleType.Blue;

    public Sprite? GetIcon() => null;

    public string GetText() => Price?.AsFormattedPremiumAmount() ?? "";

    public bool GetEnabled() => entityInProgress is null
        ? Price is not null && !NeedsResearch
        : entityInProgress is { IsConnected: true, IsInteractionDisabled: false };

    public string GetDescriptionText() => entityInProgress?.CityEntityConfig.Name
        ?? (NeedsResearch ? this._("Unlock technology")
            : IsLocked ? this._("LVL %d to unlock", index + 1)
            : this._("Idle"));

    public void OnClick()
    {
        if (Price is not { } price)
            return;
        if (entityInProgress is { } entity)
            premium.Spend(() => SecondsLeft(entity), premiumCosts.GetInstantFinishConstructionCosts, () => Finish(entity));
        else
            premium.Spend(price, HireBuilder);
    }

    private static int SecondsLeft(ICityEntity entity) => (int)entity.GetRemainingConstructionTimeInSeconds();

    private void Finish(ICityEntity entity)
    {
        // The builder may have finished while the player was deciding.
        if (entity.IsInConstructionOrUpgrading() && !entity.IsInteractionDisabled)
            instantFinish.Execute(entity, premium.Agreed);
    }

    private void HireBuilder()
    {
        if (workers.GetWorkersHut() is { } hut)
            upgradeBuilding.Execute(hut);
        closeDialog.Execute(DialogConstants.CityEntityWorkerHut);
    }
}
