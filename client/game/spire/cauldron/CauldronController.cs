/*
 * Runs the sequence from a brew to its last goblet. A brew or a confirmation holds the dialog
 * queue and sends a request; the reply goes into the model through the manipulator, whose signal
 * leads back here. The handler then closes the old popup and either shows the next result or
 * reopens the academy's window. If the potion effects are not loaded yet, the popup and the
 * release of the queue wait for them.
 */
using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>
/// Sends the player's brews to the server. Each goblet of a brew may trigger a potion effect, and a popup shows the result.
/// </summary>
public sealed class CauldronController(
    ICauldronManipulator cauldronManipulator, ICauldronDataProvider cauldron, IPotionEffectDataProvider potionEffects,
    GetCauldronPotionEffectsCommand getPotionEffects, IGameStateModelDataProvider gameStates, IDialogModelDataProvider dialogs,
    ICityModelDataProvider city, OpenDialogCommand openDialog, OpenDialogAsQueuedCommand openDialogAsQueued,
    CloseDialogTypeCommand closeDialogType, CloseDialogGroupCommand closeDialogGroup, HoldDialogQueueCommand holdQueue,
    CauldronPotionEffectsUpdatedSignal potionEffectsUpdated, CauldronTrophyGobletUsageResultUpdatedSignal gobletResultUpdated)
    : QuorController
{
    /// <summary>
    /// True while a result waits for the potion effects. The queue stays held for as long, and
    /// OnPotionEffectsUpdated releases it.
    /// </summary>
    private bool isGobletWaitingForEffects;

    private bool IsLoading => gameStates.CurrentGameStateId is GameStateId.Startup or GameStateId.Download
        or GameStateId.AdminLogin or GameStateId.AutomaticLogin or GameStateId.Login;

    public void RequestCauldronDataUpdate() => MessageBus.SendBackendMessage(new RequestCauldronServiceGetData());

    public void RequestCauldronBrew(CauldronRecipe recipe, CauldronBoost boost)
    {
        // The hold comes before the academy's window closes, so that closing it does not let a
        // queued window in ahead of the goblet's result.
        HoldQueueFor(new RequestCauldronServiceBrew(
            recipe.GetListOfIngredients().ConvertAll(ingredient => ingredient.Id), boost.SpellFragmentAmount,
            boost.PremiumBoostAmount));
        if (dialogs.HasOpenDialog(DialogConstants.CityEntityAcademy))
            closeDialogType.Execute(DialogConstants.CityEntityAcademy);
        // Remembered in the model, because the window may reopen only several replies later, when
        // no result is left to confirm.
        cauldronManipulator.SetReopenMagicAcademyAfterBrewing(true);
    }

    public void RequestCauldronConfirmGobletEffect(int gobletEffectId) =>
        HoldQueueFor(new RequestCauldronServiceConfirmGobletEffect(gobletEffectId));

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseCauldronServiceGetData>(reply => cauldronManipulator.SetCauldronData(reply.ResponseData));
        Subscribe<ResponseCauldronServiceGetLastUsedGobletResult>(
            reply => cauldronManipulator.SetTrophyGobletUsageResult(reply.ResponseData));
    }

    protected override void Invalidate() => isGobletWaitingForEffects = false;

    [Inject]
    private void Listen()
    {
        Subscribe(gobletResultUpdated, OnTrophyGobletUsageResultUpdate);
        Subscribe(potionEffectsUpdated, OnPotionEffectsUpdated);
    }

    /// <summary>Sends the request, and holds back queued windows until the goblet's result has been shown.</summary>
    private void HoldQueueFor(ServerRequest request)
    {
        // The hold is registered under this controller, so the release must pass the same object.
        // The callback undoes it if the request is taken back; otherwise the handling of the
        // result does.
        holdQueue.Execute(this, true);
        SendOrTakeBack(request, () => holdQueue.Execute(this, false));
    }

    private void OnTrophyGobletUsageResultUpdate()
    {
        // Must be reset before OpenGobletPopup, which may set it again; the check at the end
        // relies on the new value.
        isGobletWaitingForEffects = false;
        closeDialogGroup.Execute(DialogCloseGroup.CAULDRON_TROPHY_GOBLET);
        if (cauldron.CanDrinkMore())
            OpenGobletPopup();
        else
            ReopenMagicAcademy();
        if (!isGobletWaitingForEffects)
            holdQueue.Execute(this, false);
    }

    private void OpenGobletPopup()
    {
        var areEffectsLoaded = potionEffects.AreAvailablePotionEffectsLoaded();
        if (!areEffectsLoaded)
            getPotionEffects.Execute();
        // A queued popup checks its own prerequisites, so it needs no flag, and the caller can
        // release the queue at once.
        if (IsLoading)
            openDialogAsQueued.Execute(
                DialogConstants.CauldronTrophyGobletUsedPopup,
                arePrerequisitesMet: () => cauldron.CanDrinkMore() && potionEffects.AreAvailablePotionEffectsLoaded(),
                closeGroup: DialogCloseGroup.CAULDRON_TROPHY_GOBLET);
        else if (areEffectsLoaded)
            ShowGobletPopup();
        else
            isGobletWaitingForEffects = true;
    }

    private void OnPotionEffectsUpdated()
    {
        // Effects may also update while no goblet waits. Such an update must neither open a popup
        // nor release a hold that a running request still needs.
        if (!isGobletWaitingForEffects || !cauldron.CanDrinkMore())
            return;
        isGobletWaitingForEffects = false;
        ShowGobletPopup();
        // Released only after the popup is open, so queued windows cannot come before it.
        holdQueue.Execute(this, false);
    }

    private void ShowGobletPopup() => openDialog.Execute(
        DialogConstants.CauldronTrophyGobletUsedPopup, closeGroup: DialogCloseGroup.CAULDRON_TROPHY_GOBLET);

    private void ReopenMagicAcademy()
    {
        if (!cauldron.ShouldReopenMagicAcademyAfterBrewing())
            return;
        // Cleared before the lookup, so one brew leads to at most one reopening, even if the city
        // has no academy.
        cauldronManipulator.SetReopenMagicAcademyAfterBrewing(false);
        if (city.GetAcademy() is { } academy)
            openDialog.Execute(DialogConstants.CityEntityAcademy, academy, DialogConstants.MagicAcademyCauldron_content);
    }
}
