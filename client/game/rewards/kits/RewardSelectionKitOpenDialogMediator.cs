/*
 * Lets the player pick one reward of a selection kit and confirm the pick. UpdateUIWithData builds
 * one row per choice, and each row reports its toggle changes to OnTogglePressed. That method
 * stores the pick through Choose, which also enables the confirm button, and
 * OnConfirmButtonPressed sends the pick and closes the dialog.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Rewards.Kits;

/// <summary>Lets the player pick one of the rewards in a selection kit.</summary>
public sealed class RewardSelectionKitOpenDialogMediator : AbstractContent<IRewardSelectionKitItem>
{
    [Wired] private readonly Template rewardTemplate = null!;
    [Wired] private readonly Node rewardsContainer = null!;
    [Wired] private readonly ButtonComponent openButton = null!;
    [Wired] private readonly ToggleGroup toggleGroup = null!;
    [Wired] private readonly Text description = null!;

    [Inject] private readonly IRewardSelectionKitDataProvider kits = null!;
    [Inject] private readonly ILargeIconRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly RewardSelectionKitChoseOneCommand chooseOne = null!;

    private int itemId;
    private int? chosenIndex;

    [Callable]
    public void OnConfirmButtonPressed()
    {
        // Without a pick there is nothing to send, so the dialog stays open.
        if (chosenIndex is not { } index)
            return;
        chooseOne.Execute(itemId, index);
        Close();
    }

    protected override void UpdateUIWithData(IRewardSelectionKitItem data)
    {
        itemId = data.Id;
        description.Text = data.ItemConfig.Description;
        // Looping over an array copy keeps the loop unaffected when destroying a child changes
        // Children.
        foreach (var child in rewardsContainer.Children.ToArray())
            child.Destroy();
        Choose(null);
        // The index comes from the provider and goes back unchanged to the command, so it must not
        // be replaced by a row position.
        foreach (var (index, reward) in kits.GetChoices(data.ChapterIndex, data.ItemConfig.ID))
        {
            Container.Instantiate<RewardSelectionKitOpenRewardView>(rewardTemplate, rewardsContainer).Setup(
                rewardInfos.ConvertToRewardInfoOrGift(reward), reward, toggleGroup, index, OnTogglePressed);
        }
    }

    private void OnTogglePressed(int index, bool isEnabled)
    {
        // Switching from row 0 to row 1 may report the two changes in either order. If row 1 turns
        // on first, the later "off" of row 0 no longer matches chosenIndex and is ignored, so the
        // new pick survives.
        if (isEnabled)
            Choose(index);
        else if (index == chosenIndex)
            Choose(null);
    }

    private void Choose(int? index)
    {
        chosenIndex = index;
        openButton.SetButtonActive(index is not null);
    }
}
