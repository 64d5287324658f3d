/*
 * Runs a countdown over the remaining time of the building's TIME_LIMITED_HELP effect; when it
 * ends, the culture update is sent and the behavior destroys itself.
 */
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Fellowships.Help;
using Tessary.Client.Game.Model.Effects;

namespace Tessary.Client.Game.City.Behaviors.Enter;

/// <summary>Asks for the city's culture anew when the neighbours' help has run out.</summary>
public sealed class UpdateChargedCultureBehavior(
    IEffectsModelDataProvider effects, UpdateEntityCultureEffectCommand updateCulture) : AbstractEnterBehavior
{
    private readonly CountDownTimer countdown = new();

    protected override void Show(CityEntityView view)
    {
        // Without such an effect no countdown starts, so Hide may stop a timer that was never
        // started.
        if (effects.GetEffectByOwner(EffectActionName.TIME_LIMITED_HELP, view.CityEntity.Id) is not { } help)
            return;
        countdown.Start(help.RemainingTime, intervalCallback: null, () =>
        {
            updateCulture.Execute();
            Destroy();
        });
    }

    protected override void Hide(CityEntityView view)
    {
        // Stopping first keeps a hidden building from still sending the update.
        countdown.Stop();
        view.Bubble.OrNull()?.ClearNHEffect();
    }
}
