using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

/// <summary>The card of a weekly quest. The player can spend a reroll charge to exchange the quest for another one.</summary>
public sealed class SeasonPassWeeklyQuestCard : SeasonPassQuestCard
{
    [Wired] private readonly ButtonComponent rerollButton = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly RerollSeasonPassQuestCommand reroll = null!;

    public override void Setup(IQuest quest)
    {
        base.Setup(quest);
        rerollButton.SetButtonActive(true);
        UpdateRerollButton();
    }

    public override void SetInteractionActive(bool active)
    {
        base.SetInteractionActive(active);
        rerollButton.SetButtonActive(active);
    }

    protected override void OnStart()
    {
        rerollButton.OverwriteOnClickListener(OnRerollTap);
        UpdateRerollButton();
    }

    protected override void OnClaim()
    {
    }

    [Inject]
    private void Listen(ResourcesUpdateSignal resourcesUpdated, QuestsModifiedSignal questsModified)
    {
        Subscribe(resourcesUpdated, updated =>
        {
            if (updated.Contains(ResourceType.SEASON_QUEST_REROLL_CHARGE))
                UpdateRerollButton();
        });

        // If the server refuses to replace the quest, the card stays, and the player must be able to use the reroll button again.
        Subscribe(questsModified, () => rerollButton.SetButtonActive(true));
    }

    // The server does not replace completed quests.
    private void UpdateRerollButton() => rerollButton.Node.SetActive(
        resources.GetResourceByType(ResourceType.SEASON_QUEST_REROLL_CHARGE) > 0 && !GetQuest().IsAccomplished);

    private void OnRerollTap()
    {
        rerollButton.SetButtonActive(false);
        reroll.Execute(GetQuest().Id);
    }
}
