/*
 * Fills a row from the feeding effect configured for a pet building, then looks for a running
 * effect of that name owned by this building. If there is one, a call repeated each second keeps
 * the remaining time up to date. The handle of that call is the only state kept between calls, and
 * it is released on refilling and on destruction.
 */
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Evolving;

namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>Shows the effect of feeding a pet, and how long the effect lasts.</summary>
public sealed class FeedingEffectInfoRowView : AbstractBuildingInfoView
{
    [Wired]
    private readonly Text feedingEffectTimerText = null!, feedingEffectModifierText = null!, feedingEffectInfoText = null!,
        feedingEffectDurationText = null!;
    [Wired] private readonly Image feedingEffectIcon = null!;
    [Wired] private readonly PetEffectTooltip petEffectTooltip = null!;
    [Inject] private readonly IPetBuildingsDataProvider pets = null!;
    [Inject] private readonly IEffectSpriteResolver sprites = null!;
    [Inject] private readonly IEffectsModelDataProvider effects = null!;
    private DelayedCall? effectTimeUpdateCall;

    public override void SetBuildingInfo(IBuildingInfoRow row, int rowIndex)
    {
        // A view can be filled again, and without this the earlier call would keep writing its own
        // effect's time into the same text.
        GameClock.RemoveDelayedCall(effectTimeUpdateCall);
        // This text stands unless a running effect is found below.
        feedingEffectTimerText.Text = this._("FEEDING|Inactive");
        var config = row.CurrentLevelEntityConfig;
        if (pets.GetPetFeedingEffect(config) is not { } effect)
            return;
        petEffectTooltip.SetParam(new PetEffectTooltipParam(row.CityEntityId, effect));
        // This is the duration that the effect is configured with, not the time left.
        feedingEffectDurationText.Text = $"({pets.GetPetEffectDuration(effect)})";
        if (effect.EffectMetaData is { } metadata)
        {
            feedingEffectModifierText.Text = pets.GetFormattedPetEffectMetadata(config, effect, metadata);
            feedingEffectInfoText.Text = metadata.Name;
            feedingEffectIcon.Sprite = sprites.GetSpriteForEffectMetaData(metadata.IconId);
        }

        // The immediate first run replaces the inactive text at once instead of a second later.
        if (effects.GetEffectByOwner(effect.EffectName, row.CityEntityId) is { } active)
            effectTimeUpdateCall = GameClock.OneSecondCall(() => ShowRemainingTime(active), executeImmediate: true);
    }

    /// <summary>
    /// Otherwise the repeated call would outlive the view and write to destroyed texts.
    /// </summary>
    protected override void OnDestroy() => GameClock.RemoveDelayedCall(effectTimeUpdateCall);

    private void ShowRemainingTime(IEffect active)
    {
        var isOver = active.RemainingTime <= 0;
        feedingEffectTimerText.Text =
            isOver ? this._("FEEDING|Inactive") : TimeFormatting.GetRunningTimeDisplay(active.RemainingTime);
        if (isOver)
            GameClock.RemoveDelayedCall(effectTimeUpdateCall);
    }
}
