/*
 * Compares the encounter's solved state with that of the previous update, to tell an encounter
 * cleared just now from one that was solved before. Only the change from unsolved to solved plays
 * the animation and effect and shows the rewards.
 */
using Tessary.Client.Game.City.Views.Blimps;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>A button that plays an animation and shows the rewards when its encounter is cleared.</summary>
public sealed class TournamentEncounterButton : AbstractEncounterButton
{
    private const int BlimpOrder = 3500;

    [Wired] private readonly SequencePlayer unlockAnimation = null!;
    [Wired] private readonly ParticleEmitter unlockEffect = null!;
    [Wired] private readonly float blimpOffsetY;

    [Inject] private readonly IResourceInfoDataProvider resourceInfos = null!;
    [Inject] private readonly ShowResourcesBlimpCommand showBlimp = null!;

    /// <summary>
    /// Null until the first update. An encounter that is already solved then does not match false,
    /// so opening the screen does not celebrate it again.
    /// </summary>
    private bool? isPreviousSolvedState;

    protected override void UpdateData(IEncounter encounter)
    {
        unlockAnimation.Pause();
        unlockAnimation.Position = 0;
        if (encounter.IsSolved && isPreviousSolvedState == false)
        {
            unlockAnimation.Play();
            unlockEffect.Play();
            showBlimp.Execute(new ScreenSpaceResourcesBlimp(
                Node.Position + new Vector2(0, blimpOffsetY), resourceInfos.GetResourceInfoFromRewards(encounter.Rewards),
                BlimpOrder));
        }
        else if (encounter.IsSolved)
        {
            // Solved earlier: jumps to the end state without playing.
            unlockAnimation.Position = unlockAnimation.Duration;
        }

        // Runs in each case, after the position is set: the start for an unsolved or newly solved
        // encounter, the end for one solved before.
        unlockAnimation.Evaluate();
        isPreviousSolvedState = encounter.IsSolved;
    }
}
