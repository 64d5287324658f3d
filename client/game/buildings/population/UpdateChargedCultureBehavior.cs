using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Social.Help;

namespace Tessary.Client.Game.Buildings.Population;

/// <summary>Asks the server for the city's current culture when the neighbours' help for a building has ended.</summary>
public sealed class UpdateChargedCultureBehavior(
    IEffectsModelDataProvider effects, UpdateEntityCultureEffectCommand updateCulture) : AbstractEnterBehavior
{
    private readonly CountDownTimer countdown = new();

    protected override void Show(CityEntityView view)
    {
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
        countdown.Stop();
        view.Bubble.OrNull()?.ClearNHEffect();
    }
}
