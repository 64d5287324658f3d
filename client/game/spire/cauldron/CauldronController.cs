using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Spire.Cauldron.Donations;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>Speaks with the server for the cauldron, and shows what comes of one goblet after the other.</summary>
public sealed class CauldronController(
    ICauldronManipulator cauldronManipulator, ICauldronIngredientsManipulator ingredientsManipulator,
    ICauldronDataProvider cauldron, ICauldronIngredientsModelGetter ingredients, IPotionEffectDataProvider potionEffects,
    IPotionEffectModelManipulator potionEffectManipulator, ICauldronResourceDonationManipulator donationManipulator,
    CauldronResourceDonationDataUpdatedSignal.Trigger donationDataUpdated, CauldronIngredientsUpdatedSignal.Trigger ingredientsUpdated,
    IFeatureModelDataProvider features, IGameStateModelDataProvider gameStates, IDialogModelDataProvider dialogs,
    ICityModelDataProvider city, OpenDialogCommand openDialog, OpenDialogAsQueuedCommand openDialogAsQueued,
    CloseDialogTypeCommand closeDialogType, CloseDialogGroupCommand closeDialogGroup, HoldDialogQueueCommand holdQueue,
    CauldronModelUpdatedSignal cauldronUpdated, SeasonalEventsUpdatedSignal seasonalEventsUpdated,
    CauldronPotionEffectsUpdatedSignal potionEffectsUpdated, CauldronTrophyGobletUsageResultUpdatedSignal gobletResultUpdated,
    SoftGameExceptionSignal softGameException)
    : QuorController
{
    private bool isGobletWaitingForEffects;

    private bool IsLoading => gameStates.CurrentGameStateId is GameStateId.Startup or GameStateId.Download
        or GameStateId.AdminLogin or GameStateId.AutomaticLogin or GameStateId.Login;

    public void RequestCauldronDataUpdate() => Send(new RequestCauldronServiceGetData());

    public void RequestCauldronBrew(CauldronRecipe recipe, CauldronBoost boost)
    {
        holdQueue.Execute(this, true);
        Send(new RequestCauldronServiceBrew(
            recipe.GetListOfIngredients().ConvertAll(ingredient => ingredient.Id), boost.SpellFragmentAmount,
            boost.PremiumBoostAmount));
        if (dialogs.HasOpenDialog(DialogConstants.CityEntityAcademy))
            closeDialogType.Execute(DialogConstants.CityEntityAcademy);
        cauldronManipulator.SetReopenMagicAcademyAfterBrewing(true);
    }

    public void RequestCauldronConfirmGobletEffect(int gobletEffectId)
    {
        holdQueue.Execute(this, true);
        Send(new RequestCauldronServiceConfirmGobletEffect(gobletEffectId));
    }

    public void RequestPotionEffects() => Send(new RequestCauldronServiceGetPotionEffects());

    public void InvestWitchPointsInPotionEffect(IPotionEffect potionEffect, int witchPointAmount) =>
        Send(new RequestCauldronServiceInvestWitchPoints(potionEffect.Id, witchPointAmount));

    public void RequestResourceConverterUpdate() => Send(new RequestCauldronServiceGetResources());

    public void DonateResources(ResourceType resourceType, int amountOfConversions) =>
        Send(new RequestCauldronServiceTrade(resourceType.GetName(), amountOfConversions));

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseCauldronServiceGetData>(reply => cauldronManipulator.SetCauldronData(reply.ResponseData));
        Subscribe<ResponseCauldronServiceGetIngredients>(reply =>
        {
            ingredientsManipulator.SetAvailableIngredients(reply.ResponseData ?? []);
            ingredientsUpdated.Fire();
        });
        Subscribe<ResponseCauldronServiceGetPotionEffects>(reply => potionEffectManipulator.SetPotionEffects(reply.ResponseData));
        Subscribe<ResponseCauldronServiceInvestWitchPoints>(
            reply => potionEffectManipulator.UpdatePotionEffect(reply.ResponseData));
        Subscribe<ResponseCauldronServiceGetResources>(reply => OnCauldronResourceDonationUpdate(reply.ResponseData ?? []));
        Subscribe<ResponseCauldronServiceGetLastUsedGobletResult>(
            reply => cauldronManipulator.SetTrophyGobletUsageResult(reply.ResponseData));
    }

    protected override void Invalidate() => isGobletWaitingForEffects = false;

    [Inject]
    private void Listen()
    {
        Subscribe(cauldronUpdated, OnCauldronModelUpdated);
        Subscribe(seasonalEventsUpdated, OnSeasonalEventsUpdated);
        Subscribe(gobletResultUpdated, OnTrophyGobletUsageResultUpdate);
        Subscribe(potionEffectsUpdated, OnPotionEffectsUpdated);
        Subscribe(softGameException, _ => holdQueue.Execute(this, false));
    }

    private void Send(ServerRequest request) => MessageBus.SendBackendMessage(request);

    private void OnCauldronModelUpdated()
    {
        if (cauldron.GetCauldronState() == CauldronState.Brewing && !ingredients.HasIngredientsAvailable())
            RequestIngredients();
    }

    // The ingredients change with the week.
    private void OnSeasonalEventsUpdated()
    {
        if (features.IsFeatureUnlocked(FeatureId.CAULDRON))
            RequestIngredients();
    }

    private void RequestIngredients() => Send(new RequestCauldronServiceGetIngredients());

    private void OnCauldronResourceDonationUpdate(List<ResourceConverterVO> records)
    {
        donationManipulator.SetAvailableResources(
        [
            .. from record in records
               let type = ResourceType.GetExistingResourceType(record.resourceId)
               where type is not null
               select new Resource(type, record.counter),
        ]);
        donationDataUpdated.Fire();
    }

    private void OnTrophyGobletUsageResultUpdate()
    {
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
            RequestPotionEffects();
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
        if (!isGobletWaitingForEffects || !cauldron.CanDrinkMore())
            return;
        isGobletWaitingForEffects = false;
        ShowGobletPopup();
        holdQueue.Execute(this, false);
    }

    private void ShowGobletPopup() => openDialog.Execute(
        DialogConstants.CauldronTrophyGobletUsedPopup, closeGroup: DialogCloseGroup.CAULDRON_TROPHY_GOBLET);

    private void ReopenMagicAcademy()
    {
        if (!cauldron.ShouldReopenMagicAcademyAfterBrewing())
            return;
        cauldronManipulator.SetReopenMagicAcademyAfterBrewing(false);
        if (city.GetAcademy() is { } academy)
            openDialog.Execute(DialogConstants.CityEntityAcademy, academy, DialogConstants.MagicAcademyCauldron_content);
    }
}
