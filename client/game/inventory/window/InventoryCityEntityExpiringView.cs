using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>Shows how long a building lasts in the city before it expires.</summary>
public sealed class InventoryCityEntityExpiringView : Component
{
    [Wired] private readonly Text remainingTime = null!, expirationLabelText = null!;
    [Wired] private readonly Node expirationBanner = null!;

    [Inject] private readonly IEffectConfigModelDataProvider effects = null!;

    public void InitWithEntity(ICityEntityConfig? config)
    {
        var effect = config is null ? null : effects.GetExpiringEffect(config);
        expirationBanner.SetActive(effect is not null);
        if (effect is null)
            return;
        expirationLabelText.Text = this._("EASTER_XVII|Expires in");
        remainingTime.Text = TimeFormatting.GetRunningTimeDisplay(effect.Duration);
    }
}
