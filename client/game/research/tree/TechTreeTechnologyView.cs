/*
 * Passes texts, pictures and progress to the parts of a technology's card and starts its
 * animations. The class keeps no technology and decides nothing about its state, so the caller
 * picks the method that fits. SetLocked, SetActive and SetFinished only fire an animator trigger,
 * while PlayActive and PlayFinished start a particle effect as well. Clicks go through a stored
 * action.
 */
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Game.Research.Tree;

/// <summary>The card that shows a technology in the tech tree.</summary>
public sealed class TechTreeTechnologyView : SceneObjectWithSignalSubscriber
{
    /// <summary>
    /// These names must match the triggers in the animator.
    /// </summary>
    private static readonly AnimatorKey Locked = "SetLocked", Active = "SetActive", Finished = "SetFinished",
        AnimateActive = "AnimateActive", AnimateFinished = "AnimateFinished";

    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly Text techName = null!;
    [Wired] private readonly Image icon = null!, nameBackground = null!, progressBarBackground = null!;
    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly Sprite paidSprite = null!, normalSprite = null!;
    [Wired] private readonly Button button = null!;
    [Wired] private readonly DesaturateShaderGroup iconGroup = null!;
    [Wired] private readonly ParticleEmitter finishedEffect = null!, lockEffect = null!;

    /// <summary>
    /// Read at the time of the click, so it can be replaced at any time, and null makes clicks do
    /// nothing.
    /// </summary>
    private Action? clickAction;

    public void SetClickAction(Action? action) => clickAction = action;

    public void SetTechNameText(string text) => techName.Text = text;

    public void SetTechNameBackground(Sprite? sprite) => nameBackground.Sprite = sprite;

    public void SetProgressBarBackground(Sprite? sprite) => progressBarBackground.Sprite = sprite;

    public void SetIconSprite(Sprite? sprite) => icon.Sprite = sprite;

    public void SetLocked() => animator.PlayTrigger(this, Locked);

    public void SetActive() => animator.PlayTrigger(this, Active);

    public void SetFinished() => animator.PlayTrigger(this, Finished);

    public void SetDesaturationActive(bool active) => iconGroup.Desaturate(active);

    public void UpdateProgressSlider(int current, int max)
    {
        // The maximum comes first, so that on a reused card the new value never meets the former
        // technology's maximum, such as 80 when that was 50.
        progressBar.MaxValue = max;
        progressBar.Value = current;
    }

    public void SetPaid(bool isPaid) => progressBar.SetFillImageSprite(isPaid ? paidSprite : normalSprite);

    public void PlayActive()
    {
        lockEffect.Play();
        animator.PlayTrigger(this, AnimateActive);
    }

    public void PlayFinished()
    {
        finishedEffect.Play();
        animator.PlayTrigger(this, AnimateFinished);
    }

    /// <summary>
    /// The button is subscribed to once here, while SetClickAction only swaps the field, so
    /// repeated calls do not add up to several reactions per click.
    /// </summary>
    protected override void OnWake() => button.Clicked += () => clickAction?.Invoke();
}
