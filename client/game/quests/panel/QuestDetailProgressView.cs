/*
 * Copies a QuestProgressViewInfo onto whichever widgets the template has; apart from the progress
 * bar they are optional, hence the null checks. SetCondition fills in everything, whereas
 * UpdateProgress and SetIcon can be called alone by a view that needs just those parts.
 */
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Quests.Panel;

/// <summary>
/// One condition of a quest; see the templates "Quests/Condition", "Quests/Panel/Bar" and "Quests/Panel/Radial".
/// </summary>
public sealed class QuestDetailProgressView : Component
{
    private const float FADE_OUT_OPACITY = 0.6f, FULL_OPACITY = 1;

    private static readonly AnimatorKey QuestFinished = "QuestFinished", QuestReset = "QuestReset";

    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly Image? iconImage;
    [Wired] private readonly Toggle? checkmark;
    [Wired] private readonly Text? description, orText;
    [Wired] private readonly Button? payInButton;
    [Wired] private readonly Animator? questCompleteAnimator;
    [Wired] private readonly Node? orBackgroundConnector, orBubble;
    [Wired] private readonly CanvasGroup? fadeCanvasGroup;
    [Wired] private readonly TextTooltip? tooltipButton;

    public void SetCondition(QuestProgressViewInfo info)
    {
        description?.Text = info.Description ?? "";
        SetIcon(info.Icon);
        UpdateProgress(info);
        UpdatePayInButton(info);
        UpdateAnimator(info);
        if (string.IsNullOrEmpty(info.Hint))
            tooltipButton?.Node.SetActive(false);
        else
            tooltipButton?.SetParam(info.Hint);
    }

    public void SetIcon(Sprite? sprite)
    {
        iconImage?.Sprite = sprite;
        iconImage?.Node.SetActive(sprite is not null);
    }

    /// <summary>
    /// Leaves the description, icon, hint, pay-in button and animator as they are; changing those
    /// takes SetCondition or SetIcon.
    /// </summary>
    public void UpdateProgress(QuestProgressViewInfo info)
    {
        progressBar.MaxValue = info.MaxProgress;
        progressBar.Value = info.Progress;
        // Gives the text the real amount, such as 7 where MaxProgress is 5.
        if (info.ShouldNotCapCurrentProgress)
            progressBar.SetProgressText(info.Progress);
        // Progress beyond the maximum also counts as done, so both 5 of 5 and 7 of 5 set the
        // checkmark.
        checkmark?.IsOn = info.Progress >= info.MaxProgress;
        if (info.ShouldShowOrConnector)
            orText?.Text = this._("or");
        orBubble?.SetActive(info.ShouldShowOrConnector);
        orBackgroundConnector?.SetActive(info.ShouldShowOrConnector);
        fadeCanvasGroup?.Alpha = info.ShouldFade ? FADE_OUT_OPACITY : FULL_OPACITY;
    }

    private void UpdatePayInButton(QuestProgressViewInfo info)
    {
        // Paying needs a callback and progress that differs from the maximum, so the button
        // disappears at 5 of 5.
        var canPay = info.PayInCallback is not null && info.Progress != info.MaxProgress;
        payInButton?.Node.SetActive(canPay);
        // Without this, repeated SetCondition calls would stack callbacks and one click would pay
        // in several times, perhaps for an earlier condition.
        payInButton?.RemoveAllListeners();
        if (canPay)
            payInButton?.Clicked += info.PayInCallback;
    }

    private void UpdateAnimator(QuestProgressViewInfo info)
    {
        // A faded condition counts as done for the animation even if its own progress is
        // incomplete. The two flags below are opposites, so exactly one is set.
        var isDone = info.Progress >= info.MaxProgress || info.ShouldFade;
        questCompleteAnimator?.SetBool(QuestFinished, isDone);
        questCompleteAnimator?.SetBool(QuestReset, !isDone);
    }
}
