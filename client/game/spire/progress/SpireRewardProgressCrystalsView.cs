/*
 * Holds the row of crystals in the reward progress window, which the mediator empties and refills
 * on each update.
 */
namespace Tessary.Client.Game.Spire.Progress;

public sealed class SpireRewardProgressCrystalsView : Component
{
    [Wired] private readonly Template crystalTemplate = null!;
    [Wired] private readonly Node crystals = null!;

    [Inject] private readonly Container container = null!;

    public void AddCrystal(ISpireCrystalConfig crystal, SpireCrystalState state) =>
        container.Instantiate<SpireCrystalView>(crystalTemplate, crystals).Setup(crystal, state);

    public void DestroyAllCrystals()
    {
        // Iterates over a copy, because destroying a crystal changes the list of children.
        foreach (var crystal in crystals.Children.ToList())
            crystal.DestroyNow();
    }
}
