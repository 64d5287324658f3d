/*
 * Links the milestone model to the server. A server update passes through UpdateProgress, which
 * parses the state words and stores them in the model. A claim command sends a request, and the
 * rewards in the response open the reward screen. A granted claim doesn't change the model here;
 * new states come in with an update from the server.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Quests.Milestones;

public sealed class QuestMilestoneRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("CHALLENGE|Milestone reached");

    public override string? CustomHeadline => CustomTitle;

    public override string GetRewardText() => this._("You completed enough quests to earn this reward.");
}

public sealed class QuestMilestoneController(
    IQuestMilestoneSetter model, IQuestMilestoneGetter milestones, IDefaultRewardVOConverter converter,
    OpenDialogCommand openDialog) : QuorController
{
    public void RequestClaimQuestMilestone()
    {
        SendForVerdict([new RequestQuestMilestoneServiceCollectReward()], OnAnswered, () => OnAnswered(false));

        // After a refusal, sets the same progress again. This fires the signal that unblocks the claim button.
        void OnAnswered(bool isGranted)
        {
            // The copy is needed, because the model clears its own list before it adds the new
            // states.
            if (!isGranted)
                model.SetQuestMilestoneProgress([.. milestones.GetQuestMilestoneProgress]);
        }
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseQuestMilestoneServiceUpdateQuestMilestone>(response => UpdateProgress(response.ResponseData));
        Subscribe<ResponseQuestMilestoneServiceCollectReward>(response => openDialog.Execute(
            DialogConstants.RewardScreen, new QuestMilestoneRewardScreenInfo(converter.ConvertRewards(response.ResponseData))));
    }

    private static QuestMilestoneProgress Parse(string word)
    {
        switch (word)
        {
            case "locked": return QuestMilestoneProgress.Locked;
            case "progress": return QuestMilestoneProgress.Progress;
            case "collectable": return QuestMilestoneProgress.Collectable;
            case "collected": return QuestMilestoneProgress.Collected;
            default:
                ErrorTracking.RecordException(
                    "UnableToParseQuestMilestoneProgress", $"Unable to parse QuestMilestone progress for value: '{word}'");
                // Keeps a place for the unknown word, so that the states stay aligned with the
                // milestones: "collected", "x", "locked" gives three states, one of them
                // collected.
                return QuestMilestoneProgress.Undefined;
        }
    }

    private void UpdateProgress(QuestMilestoneProgressVO vo)
    {
        // Without states the list is empty, and HasCollectedAllMilestones then returns true.
        var states = vo.states ?? [];
        // Comes before the states, because only setting those fires the signal, and its listeners
        // should find the new number.
        model.RawProgress = vo.progress;
        ErrorTracking.LogFormat("QuestMilestones updated. New Progress: {0}, States: {1}.", vo.progress, states.Count);
        model.SetQuestMilestoneProgress(states.ConvertAll(Parse));
    }
}
