/*
 * Connects the general premium pass button to the season pass. The base class drives the button,
 * while the overrides supply whether the pass is owned, which chest is sold, what the tooltip says
 * and which errors are recorded. Offer and tooltip both start from the same chest id of the data
 * provider, so the petals promised are those of the chest on sale.
 */
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.RoyalPass;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Sells the season's pass for diamonds.</summary>
public sealed class SeasonPassPremiumBuyButtonMediator : AbstractPremiumPassButtonMediator
{
    [Wired] private readonly TextWithTitleAndResourceTooltip tooltip = null!;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;
    [Inject] private readonly IBasicRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly IChestsDataProvider chests = null!;

    protected override bool HasPass() => seasonPass.HasSeasonPass();

    /// <summary>
    /// The season pass is sold as a single chest, so the list has one entry, or none if the chest
    /// is unknown.
    /// </summary>
    protected override IReadOnlyList<ChestConfig> GetChestOptions() =>
        chests.GetChest(seasonPass.GetBuySeasonPassChestId()) is { } chest ? [chest] : [];

    protected override void UpdateUI()
    {
        // Without an active season the base update is skipped and the button keeps its last look.
        if (seasonPass.IsSeasonActive())
            base.UpdateUI();
    }

    protected override void UpdateTooltip()
    {
        // Takes only the first season XP reward of the chest; a missing chest or reward gives
        // null.
        var petals = chests.GetChestReward(seasonPass.GetBuySeasonPassChestId())?.Rewards
            .FirstOrDefault(
                reward => reward is ReceiveResourceReward { Resource.Type: var type } && type == ResourceType.SEASON_XP);
        // A null info leaves out both the "You get" title and the resource entry, so the tooltip
        // shows just the name and description of the pass.
        var info = rewardInfos.ConvertToRewardInfo(petals);
        tooltip.SetParam(new TextWithTitleAndResourceTooltipParams(
            SeasonPassConstants.SeasonPassTranslated, SeasonPassConstants.SeasonPassPremiumDescriptionText,
            info is null ? "" : this._("AW|You get:"),
            info is null ? [] : [new(
                ResourceType.SEASON_XP, info.GetAmount().AsTimesFormattedAmount(), SeasonPassConstants.PetalsTranslated)]));
    }

    protected override void TrackErrorWhenChestWasNull() => ErrorTracking.RecordException(
        "SeasonPassBuyingStartedWithoutConfig", "no royal prize chest found but button press action led here");

    protected override void TrackErrorWhenDataWasInvalid(IReadOnlyList<ChestConfig>? options) => ErrorTracking.RecordException(
        "SeasonPassButtonSetupFailed",
        $"Could not set up the season pass button due to invalid data: chestCount '{options?.Count}' "
        + $"royalPassProgressEventProperty '{seasonPass.GetSeasonPassEventProperty()}' ");
}
