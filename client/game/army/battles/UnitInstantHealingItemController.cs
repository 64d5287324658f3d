using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>Revives units of the last battle with items. The server decides how many units are revived.</summary>
public sealed class UnitInstantHealingItemController(
    OpenDialogCommand openDialog, IBattleResultModelDataProvider results, IBattleResultModelManipulator manipulator)
    : QuorController
{
    public void OpenHealingWindow(BattleResultSlotData squad) => openDialog.Execute(DialogConstants.HealUnit, squad);

    public void UseInstantHealingItem(int unitId, int itemId)
    {
        if (results.GetBattleResult() is not { } result)
            return;
        var target = new BattleUnitTargetVO { battleId = result.BattleId, wave = result.CompletedWave, unitId = unitId };
        MessageBus.SendBackendMessage(new RequestInventoryServiceUseItemOn(itemId, target));
    }

    protected override void SubscribeToBus() =>
        Subscribe<ResponseArmyServiceRevivedUnit>(reply => manipulator.Update(reply.ResponseData));
}
