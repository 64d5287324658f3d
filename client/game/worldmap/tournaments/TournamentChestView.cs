/*
 * Shows one tournament chest in one of three states and fades it in and out. Setup fills the
 * tooltip and switches the state nodes, while Show and Hide only change the opacity.
 */
namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentChestView : Component
{
    [Wired] private readonly Node doneState = null!, activeState = null!, lockedState = null!, activeStateBanner = null!;
    [Wired] private readonly TournamentChestRewardsTooltip tournamentChestRewardsTooltip = null!;
    [Wired] private readonly CanvasGroup canvasGroup = null!;
    [Wired] private readonly float fadeDuration = 0.5f;

    public void Setup(TournamentCheckPointTooltipParameter parameter, TournamentChestState state)
    {
        tournamentChestRewardsTooltip.SetParam(parameter);
        activeState.SetActive(state == TournamentChestState.ACTIVE);
        activeStateBanner.SetActive(state == TournamentChestState.ACTIVE);
        doneState.SetActive(state == TournamentChestState.DONE);
        lockedState.SetActive(state == TournamentChestState.LOCKED);
    }

    public void Hide() => Fade(0);

    public void Show()
    {
        // Starts from transparent, so that the chest fades in fully even if it is visible already.
        canvasGroup.Alpha = 0;
        Fade(1);
    }

    private void Fade(float alpha)
    {
        // Stops a running fade first, or Hide during Show would leave two tweens working on the
        // same alpha.
        canvasGroup.KillTweens();
        canvasGroup.TweenAlpha(alpha, fadeDuration);
    }
}
