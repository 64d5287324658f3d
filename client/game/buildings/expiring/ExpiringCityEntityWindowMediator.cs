/*
 * Schedules Close for the moment the expiring effect runs out, and cancels that call if the window
 * is destroyed first.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Windows;

namespace Tessary.Client.Game.Buildings.Expiring;

/// <summary>Closes the window when the building expires, because the window of an expired building looks different.</summary>
public sealed class ExpiringCityEntityWindowMediator : BaseCityEntityWindowMediator
{
    [Inject] private readonly IEffectsModelDataProvider effects = null!;
    private DelayedCall? expiration;

    public override void Init(OpenedDialogData dialogData)
    {
        base.Init(dialogData);
        // An effect with 0 seconds left schedules nothing, so the window of an already expired
        // building can be opened without this code closing it.
        if (CurrentCityEntity?.Type == CityEntityType.EXPIRING
            && effects.GetExpiringEffect(CurrentCityEntity) is { RemainingTime: > 0 } effect)
            expiration = GameClock.DelayCall(Close, effect.RemainingTime);
    }

    protected override void OnDestroy()
    {
        GameClock.RemoveDelayedCall(expiration);
        base.OnDestroy();
    }
}
