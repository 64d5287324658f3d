namespace Tessary.Client.Game.Spire.Progress;

/// <summary>The crystal itself; the next one makes room for the bubble with its rewards.</summary>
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
