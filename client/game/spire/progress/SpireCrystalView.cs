/*
 * Shows one crystal in the reward progress window. Setup activates the one node that matches the
 * state, hides the other two, and gives the tooltip its crystal.
 */
namespace Tessary.Client.Game.Spire.Progress;

public sealed class SpireCrystalView : Component
{
    [Wired] private readonly Node acquired = null!, available = null!, locked = null!;
    [Wired] private readonly CrystalRewardTooltip rewardTooltip = null!;

    public void Setup(ISpireCrystalConfig crystal, SpireCrystalState state)
    {
        rewardTooltip.SetParam(crystal);
        available.SetActive(state == SpireCrystalState.Available);
        acquired.SetActive(state == SpireCrystalState.Reached);
        locked.SetActive(state == SpireCrystalState.Locked);
    }
}
