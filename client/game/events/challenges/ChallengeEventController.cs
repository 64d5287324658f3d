/*
 * Reacts to two messages. A response with milestone rewards is converted and opens the reward
 * screen, whose texts come from MilestoneRewardScreenInfo. A cast of the knowledge spell shows a
 * blimp with the medals it earns, read from the spell's slot in the challenge config; the
 * controller itself changes no medal amount.
 */
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Views.Blimps;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Research.Knowledge;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Events.Challenges;

public sealed class MilestoneRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("CHALLENGE|Milestone reached");

    public override string? CustomHeadline => CustomTitle;

    public override string GetRewardText() => this._("CHALLENGE|You gathered enough Medals to earn this reward.");
}

/// <summary>Shows the rewards of a reached milestone, and the medals earned by casting the knowledge spell.</summary>
public sealed class ChallengeEventController(
    ShowResourcesBlimpCommand showBlimp, IChallengeEventDataProvider challenge, IResourceInfoFactory infos,
    ISpellsModelDataProvider spells, OpenDialogCommand openDialog, IDefaultRewardVOConverter converter) : QuorController
{
    protected override void SubscribeToBus() => Subscribe<ResponseChallengeEventServiceGetMilestoneRewards>(response =>
        openDialog.Execute(
            DialogConstants.RewardScreen, new MilestoneRewardScreenInfo(converter.ConvertRewards(response.ResponseData))));

    [Inject]
    private void Listen(DoubleKnowledgePointsCastedSignal casted) => Subscribe(casted, () =>
    {
        // All three must hold: a running challenge whose last milestone is still ahead, a known
        // knowledge spell, and a Spend slot whose SubType is that spell's id. A cast outside a
        // challenge therefore ends here without a blimp.
        if (!challenge.ShouldShowEarningMedals()
            || spells.GetSpellById(ResourceType.SPELL_KNOWLEDGE_BOOST.GetName()) is not { } spell
            || challenge.GetSpellSlot(spell) is not { } slot)
            return;
        var medals = infos.CreateSimpleResourceInfoForResource(
            ResourceType.CHALLENGE_EVENT_MEDALS, slot.Medals.AsFormattedAmount());
        showBlimp.Execute(new ScreenSpaceResourcesBlimp(default, [medals], 6000, true));
    });
}
