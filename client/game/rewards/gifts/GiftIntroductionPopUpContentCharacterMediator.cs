using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Quests.Characters;

namespace Tessary.Client.Game.Rewards.Gifts;

/// <summary>A pop-up that announces a gift, with a picture of the trader. The button takes the player to the gift.</summary>
public sealed class GiftIntroductionPopUpContentCharacterMediator : AbstractContentWithCharacterMediator
{
    [Inject] private readonly IQuestSpriteResolver sprites = null!;
    [Inject] private readonly GoToGiftCommand goToGift = null!;
    [Inject] private readonly IGiftNotificationDataManipulator notifications = null!;

    [Callable]
    public void OnOkClicked()
    {
        Close();
        goToGift.Execute();
    }

    protected override void OnStart() => notifications.PopupWasShownToPlayer();

    protected override void ShowCharacter() => CharacterView.ShowCharacterInDialog(
        sprites.GetTraderQuestGiverBody(), CharacterAlignment.Left, true, ParentMediator!.DialogData);
}
