/*
 * Fills a panel with the outcome of a used goblet. SetGobletEffects shows the container on
 * success, titles the new effect and hands it to currentEffectView; on a conflict it also shows
 * the arrow and previousEffectView.
 */
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

/// <summary>Shows the effect that a goblet has triggered. If an effect of the same kind is already active, shows both.</summary>
public sealed class GobletEffectOutcomeView : Component
{
    [Wired] private readonly Node outcomeContainer = null!, conflictArrowImage = null!;
    [Wired] private readonly GobletEffectView previousEffectView = null!, currentEffectView = null!;
    [Wired] private readonly Text effectTitleText = null!;

    [Inject] private readonly IPotionEffectDataProvider potionEffects = null!;
    [Inject] private readonly ISettings settings = null!;

    public void SetGobletEffects(ITrophyGobletUsageResult result)
    {
        outcomeContainer.SetActive(result.IsSuccess);
        // Without a new effect, the title and the views keep their earlier content.
        if (result.NewEffect is not { } effect)
            return;
        var colors = settings.GetFontColors() ?? new FontColors();
        var name = potionEffects.GetPotionEffectById(effect.EffectId)?.Name;
        // An unknown effect ID or an empty name hides the title, even for a critical result.
        effectTitleText.Node.SetActive(!string.IsNullOrEmpty(name));
        effectTitleText.Text = result.IsCritical ? this._("CAULDRON|Critical %s", name ?? "") : name;
        effectTitleText.Color = result.IsCritical ? colors.Boosted : colors.DarkGrey;
        currentEffectView.SetGobletEffect(effect);
        // Visibility follows IsConflict, while the content depends on PreviousEffect.
        previousEffectView.Node.SetActive(result.IsConflict);
        conflictArrowImage.SetActive(result.IsConflict);
        if (result.PreviousEffect is { } previous)
            previousEffectView.SetGobletEffect(previous);
    }
}
