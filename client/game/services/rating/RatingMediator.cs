/*
 * Runs the content of the rating popup, which has a first page and a feedback page. Setting up the
 * UI reports the opening, which makes RatingController treat the popup as unanswered. Each answer
 * button closes the dialog and executes its own command, so the consequences stay in the
 * controller. LeaveFeedback gives no answer yet: it only switches the page.
 */
using Tessary.Client.Game.Quests.Characters;
using Tessary.Client.Game.Social.Players;
using static Tessary.Client.Engine.Ui.Dialogs.Windows.DialogSystemWindowConstants;

namespace Tessary.Client.Game.Services.Rating;

/// <summary>Asks the player to rate the game. On a second page, the player can give feedback instead.</summary>
public sealed class RatingMediator : AbstractContentWithCharacterMediator
{
    private const float AnimationScale = 0.4f;

    [Wired] private readonly Node initialPage = null!, feedbackPage = null!;
    [Wired] private readonly Text greetingText = null!;
    [Wired] private readonly CanvasGroup pages = null!;

    [Inject] private readonly IOwnPlayerModelDataProvider player = null!;

    protected override void SetupUI()
    {
        base.SetupUI();
        // Must run on opening, or closing the popup without an answer would set no reminder.
        Container.Resolve<RatingAppRatingOpenedCommand>().Execute();
        greetingText.Text = this._("MOBILE_142|Hi %s", player.Username ?? "");
    }

    protected override void ShowCharacter() =>
        CharacterView.ShowMentorInDialog(CharacterAlignment.Left, true, ParentMediator!.DialogData);

    [Callable]
    private void Rate() => CloseWith<RatingOpenStoreCommand>();

    [Callable]
    private void RemindMeLater() => CloseWith<RatingRemindMeLaterCommand>();

    [Callable]
    private void ContactSupport() => CloseWith<RatingOpenSupportCommand>();

    [Callable]
    private void VisitForum() => CloseWith<RatingOpenDiscordCommand>();

    [Callable]
    private void Dismiss() => CloseWith<RatingDismissedCommand>();

    /// <summary>
    /// Shrinks and fades out the shared parent of both pages, swaps them while they are hidden, and
    /// then grows and fades it in again.
    /// </summary>
    [Callable]
    private void LeaveFeedback()
    {
        // Blocks the buttons during the animation, so that a second press cannot start another one
        // or give an answer.
        pages.Interactable = false;
        pages.TweenAlpha(ALPHA_INVISIBLE, ANIMATION_TIME_ALPHA);
        // The swap waits for the end of the scaling, not of the fading.
        pages.Node.TweenScale(AnimationScale, ANIMATION_TIME_SCALE).WithEase(Ease.InBack).OnComplete(() =>
        {
            SetWindowTitle(this._("Leave feedback"));
            initialPage.SetActive(false);
            feedbackPage.SetActive(true);
            pages.Interactable = true;
            pages.TweenAlpha(ALPHA_VISIBLE, ANIMATION_TIME_ALPHA);
            // Back from 0.4 to full size.
            pages.Node.TweenScale(1, ANIMATION_TIME_SCALE).WithEase(Ease.OutBack);
        });
    }

    /// <summary>
    /// Closes first and executes afterwards, so a reminder written by the command replaces one that
    /// was set on closing.
    /// </summary>
    private void CloseWith<TCommand>() where TCommand : Command
    {
        Close();
        Container.Resolve<TCommand>().Execute();
    }
}
