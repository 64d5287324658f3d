/*
 * Requests the ingredient list from the server and stores the reply. Two signals can lead to a
 * request: a cauldron update while brewing, and a change of the seasonal events. The reply goes
 * through the manipulator into the model, and then a signal tells listeners to read it.
 */
using Tessary.Api.Services;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>Keeps the list of ingredients for the cauldron up to date. The server changes the prices every week.</summary>
public sealed class CauldronIngredientsController(
    ICauldronIngredientsManipulator manipulator, ICauldronIngredientsModelGetter ingredients, ICauldronDataProvider cauldron,
    IFeatureModelDataProvider features, CauldronIngredientsUpdatedSignal.Trigger ingredientsUpdated,
    CauldronModelUpdatedSignal cauldronUpdated, SeasonalEventsUpdatedSignal seasonalEventsUpdated) : QuorController
{
    protected override void SubscribeToBus()
    {
        Subscribe<ResponseCauldronServiceGetIngredients>(reply =>
        {
            // A reply without data is stored as an empty list, which still counts as available.
            // The model must be filled before the signal fires, because listeners read it.
            manipulator.SetAvailableIngredients(reply.ResponseData ?? []);
            ingredientsUpdated.Fire();
        });
        Subscribe(cauldronUpdated, () =>
        {
            // Once a list is stored, further cauldron updates send no request.
            if (cauldron.GetCauldronState() == CauldronState.Brewing && !ingredients.HasIngredientsAvailable())
                RequestIngredients();
        });
        Subscribe(seasonalEventsUpdated, () =>
        {
            // Asks again even if a list is stored, so that an old one gets replaced.
            if (features.IsFeatureUnlocked(FeatureId.CAULDRON))
                RequestIngredients();
        });
    }

    private void RequestIngredients() => MessageBus.SendBackendMessage(new RequestCauldronServiceGetIngredients());
}
