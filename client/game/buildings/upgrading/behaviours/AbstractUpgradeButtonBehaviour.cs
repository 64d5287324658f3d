/*
 * Holds what the upgrade buttons share: texts and styles with defaults, the building and its next
 * config, and the way to start an upgrade. Setup must run first, because IsValid and the other
 * members may read the properties it fills. Subclasses decide in IsValid whether they apply, and
 * override what differs from the defaults. A click that upgrades goes through TryToExecuteUpgrade,
 * which may put a confirmation popup before the action. The action then closes the windows and
 * runs the command.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

/// <summary>Defines the upgrade button for one situation, for example if the city lacks culture.</summary>
public abstract class AbstractUpgradeButtonBehaviour : IButtonBehaviour
{
    [Inject] private readonly CloseDialogCommand closeDialog = null!;
    [Inject] private readonly CloseDialogGroupCommand closeGroup = null!;
    [Inject] private readonly CityUpgradeBuildingCommand upgrade = null!;
    [Inject] private readonly CityDeselectEntityCommand deselect = null!;
    [Inject] private readonly IProductionQueueDataProvider queues = null!;
    private OpenedDialogData? parentDialog;

    protected ICityEntity CurrentCityEntity { get; private set; } = null!;

    protected ICityEntityConfig NextLevelCityEntityConfig { get; private set; } = null!;

    /// <summary>
    /// Read from the next config, so these are the needs of the level to be reached, not of the
    /// present one.
    /// </summary>
    protected ICityEntityRequirements UpgradeRequirements => NextLevelCityEntityConfig.UpgradeRequirements;

    [field: Inject] protected IResourceSpriteResolver Sprites { get; private set; } = null!;
    [field: Inject] protected ICityEntityRequirementsDataProvider Means { get; private set; } = null!;
    [field: Inject] protected OpenDialogCommand OpenDialog { get; private set; } = null!;

    public void Setup(ICityEntity currentCityEntity, ICityEntityConfig nextLevelCityEntityConfig)
    {
        CurrentCityEntity = currentCityEntity;
        NextLevelCityEntityConfig = nextLevelCityEntityConfig;
    }

    /// <summary>Sets the window that <see cref="CloseOpenDialogs"/> closes.</summary>
    public void SetDialogParent(OpenedDialogData? dialog) => parentDialog = dialog;

    /// <summary>
    /// Tells whether this behaviour fits the present situation. The provider takes the first one
    /// that returns true, so the answer may rely on earlier candidates having been ruled out.
    /// </summary>
    public abstract bool IsValid();

    public virtual ButtonStyleType GetStyle() => ButtonStyleType.Green;

    public virtual string GetText() => this._("Upgrade");

    /// <summary>
    /// Disabled unless a subclass overrides it, as AbstractMoveAndUpgradeButtonBehaviour does.
    /// </summary>
    public virtual bool GetEnabled() => false;

    public virtual Sprite? GetIcon() => Sprites.GetSpriteForResource(ResourceType.Building.WORKER);

    public virtual string GetDescriptionText() => "";

    public virtual void OnClick() { }

    /// <summary>
    /// Closing and upgrading happen inside the action, so a declined warning changes nothing. The
    /// building is deselected last, after the command has received it.
    /// </summary>
    protected void ExecuteUpgradeAction() => TryToExecuteUpgrade(() =>
    {
        CloseOpenDialogs();
        upgrade.Execute(CurrentCityEntity);
        deselect.Execute();
    });

    /// <summary>Runs the action. The player must first confirm an upgrade that has drawbacks, such as lost products.</summary>
    protected void TryToExecuteUpgrade(Action upgradeAction)
    {
        // At most one warning appears, and the first match wins. An expiring building that is also
        // producing shows only the text about its expiration time.
        if (CurrentCityEntity.Type == CityEntityType.EXPIRING)
            AskPlayer(
                this._("RESTORATION_SPELL|Upgrading an expiring building"),
                this._("RESTORATION_SPELL|Upgrading an expiring building will not reset its expiration time. "
                    + "Do you really want to upgrade this building?"),
                upgradeAction);
        else if (IsConfirmationNeededForProducingEntity())
            OpenWarningDialogueWithText(upgradeAction, this._("The current production will be aborted. Are you sure?"));
        else if (CurrentCityEntity.CanCollect())
            OpenWarningDialogueWithText(upgradeAction, this._("MOBILE_173|You will lose the produced goods. Are you sure?"));
        else
            upgradeAction();
    }

    /// <summary>
    /// Closes the dialogs opened in the upgrade group, such as the confirmation popup, and then the
    /// parent window, which is known only if SetDialogParent was called.
    /// </summary>
    protected void CloseOpenDialogs()
    {
        closeGroup.Execute(DialogCloseGroup.BUILDING_UPGRADE);
        closeDialog.Execute(parentDialog);
    }

    /// <summary>
    /// With a queue, only a running production counts. Otherwise a producing building needs a
    /// warning unless it is an auto producer.
    /// </summary>
    private bool IsConfirmationNeededForProducingEntity() =>
        CurrentCityEntity.CityEntityConfig.Production.HasPolicy(ProductionPolicy.QUEUED)
            ? queues.IsProductionRunning(CurrentCityEntity)
            : !CurrentCityEntity.IsAutoProducer() && CurrentCityEntity.IsProducing();

    private void OpenWarningDialogueWithText(Action upgradeAction, string text) =>
        AskPlayer(this._("Warning!"), text, upgradeAction);

    private void AskPlayer(string title, string text, Action upgradeAction)
    {
        var popup = ConfirmationPopupParam.Create(title, text)
            .SetOnConfirm(this._("Upgrade"), upgradeAction)
            .SetOnCancel(this._("Cancel Upgrade "), null);
        // Opened in the upgrade group, so that CloseOpenDialogs covers this popup too.
        OpenDialog.Execute(DialogConstants.ConfirmationPopup, popup, closeGroup: DialogCloseGroup.BUILDING_UPGRADE);
    }
}
