/*
 * Turns a product into the player's matching unit, then answers for that unit whether it can be
 * trained, whether it can be paid for and how many fit. SetProduct has to find a unit before the
 * other members are used, because they all read the unit that it stores.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Army;

/// <summary>Lets the player train one type of unit: a full batch, or as many units as the player can pay for.</summary>
public sealed class TrainUnitsSlotView : BaseProductionSlotView
{
    [Wired] private readonly Image unitClassImage = null!;

    [Inject] private readonly IArmyModelGetters army = null!;
    [Inject] private readonly IUnitsTrainingModelDataProvider training = null!;
    [Inject] private readonly IUnitSpriteResolver unitSprites = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private IUnitConfig unit = null!;

    public override bool IsProductionPossible => Queues.IsUnitProductionPossible(unit);

    /// <summary>
    /// A unit without a requirement costs nothing and counts as affordable.
    /// </summary>
    public override bool HasEnoughResources => unit.Requirement is not { } cost || Resources.HasEnoughResourceFor(cost);

    public override int ProducibleAmount => training.FullAffordableTrainingSize(unit);

    public override void SetProduct(IEntityProduct product)
    {
        // The name of the revenue resource doubles as the unit's base name. If the army has no
        // unit for it, the slot is hidden and the stored unit stays as it was.
        if (army.GetTopUnitConfigByBaseType(product.RevenueResource?.Type.GetName()) is not { } config)
        {
            Node.SetActive(false);
            return;
        }
        // Stored before the call to SetProductConfig, so that the overridden members already
        // answer for the new unit.
        unit = config;
        unitClassImage.Sprite = unitSprites.GetSpriteForUnitClass(unit.UnitClass);
        SetProductConfig(product, unit.Name, unitSprites.GetSpriteForUnit(unit), army.IsUnitAvailable(unit));
    }

    protected override QueueProductionSlotTooltipParameter GetTooltipParam(ICityEntity producer) =>
        TooltipParameters.CreateQueueProductionSlotTooltipParameter(unit, producer.CityEntityConfig);

    [Callable]
    private void OpenProductInfoDialog() => openDialog.Execute(DialogConstants.UnitInfoPopup, unit);
}
