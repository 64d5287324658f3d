using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Buildings.Tooltips;

/// <summary>Shows how long the first effect of a building lasts. Hidden if this effect never expires.</summary>
public sealed class ExpiringBuildingTooltipView : Component
{
    [Wired] private readonly Node expirationGroup = null!;
    [Wired] private readonly Text timeLeft = null!;

    [Inject] private readonly IEffectConfigModelDataProvider effectConfigs = null!;

    public void SetupView(ICityEntityConfig config)
    {
        var effect = effectConfigs.GetEffectConfigsByConfigBaseName(config.BaseEntityName)?.FirstOrDefault();
        expirationGroup.SetActive(effect is { CanExpire: true });
        if (effect is { CanExpire: true })
            timeLeft.Text = TimeFormatting.GetStaticTimeDisplay(effect.Duration);
    }
}
