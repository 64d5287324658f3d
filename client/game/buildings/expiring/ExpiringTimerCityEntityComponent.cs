/*
 * Drives the expiry banner, which has three states. It is hidden if neither the entity nor its
 * config has an expiring effect, counts down while time is left, and otherwise reads as expired.
 * ShowExpired serves both a countdown that ends and a building that has no time left when Init
 * runs.
 */
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Windows;

namespace Tessary.Client.Game.Buildings.Expiring;

/// <summary>Shows how long it takes until the building expires. Hidden for buildings that never expire.</summary>
public sealed class ExpiringTimerCityEntityComponent : BaseCityEntityDialogComponent
{
    [Wired] private readonly Node expirationBannerContainer = null!, timerContainer = null!;
    [Wired] private readonly Text expirationText = null!, timerText = null!;
    [Inject] private readonly IEffectsModelDataProvider effects = null!;
    [Inject] private readonly IEffectConfigModelDataProvider effectConfigs = null!;
    private readonly CountDownTimer countDownTimer = new();

    protected override void Init()
    {
        // Ends a countdown from an earlier Init, whose callbacks would otherwise overwrite the
        // texts set here.
        countDownTimer.Stop();
        var effect = effects.GetExpiringEffect(CityEntity);
        // The config is checked as well, so that a building whose running effect is gone still
        // gets the banner in its expired state.
        var canExpire = effect is not null || effectConfigs.GetExpiringEffect(CityEntity.CityEntityConfig) is not null;
        expirationBannerContainer.SetActive(canExpire);
        if (!canExpire)
            return;
        if (effect is { RemainingTime: > 0 and var seconds })
        {
            expirationText.Text = this._("EASTER_XVII|Expires in");
            timerContainer.SetActive(true);
            countDownTimer.Start(
                seconds, left => timerText.Text = TimeFormatting.GetRunningTimeDisplay(left), ShowExpired);
        }
        else
            ShowExpired();
    }

    protected override void OnDestroy()
    {
        countDownTimer.Stop();
        base.OnDestroy();
    }

    private void ShowExpired()
    {
        expirationText.Text = this._("Expired");
        timerContainer.SetActive(false);
    }
}
