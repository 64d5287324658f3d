namespace Tessary.Client.Game.Spire.Progress;

/// <summary>A crystal in the side panel. The next crystal is hidden, because a bubble with its rewards takes its place.</summary>
public sealed class SpireSidePanelCrystalView : AbstractCrystalView
{
    [Wired] private readonly Node lockIcon = null!, checkMark = null!, pendingCrystal = null!, reachedCrystal = null!;

    public override void SetState(SpireCrystalState state, bool isNextCrystal)
    {
        Node.SetActive(!isNextCrystal);
        lockIcon.SetActive(state == SpireCrystalState.Locked);
        checkMark.SetActive(state == SpireCrystalState.Reached);
        reachedCrystal.SetActive(state == SpireCrystalState.Reached);
        pendingCrystal.SetActive(state != SpireCrystalState.Reached);
    }
}
