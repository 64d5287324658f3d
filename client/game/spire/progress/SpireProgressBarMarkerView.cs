/*
 * Draws a crystal's marker on the progress bar. One of three nodes shows the state, while the mini
 * crystal depends only on whether the crystal is next; clicks are handled by the base class.
 */
namespace Tessary.Client.Game.Spire.Progress;

public sealed class SpireProgressBarMarkerView : AbstractCrystalView
{
    [Wired] private readonly Node lockedMarker = null!, availableMarker = null!, reachedMarker = null!, miniCrystal = null!;

    public override void SetState(SpireCrystalState state, bool isNextCrystal)
    {
        lockedMarker.SetActive(state == SpireCrystalState.Locked);
        availableMarker.SetActive(state == SpireCrystalState.Available);
        reachedMarker.SetActive(state == SpireCrystalState.Reached);
        miniCrystal.SetActive(isNextCrystal);
    }
}
