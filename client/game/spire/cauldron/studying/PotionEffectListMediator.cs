/*
 * Builds tiles in the order unlocked effects, teased effect, placeholders, and reports clicks by
 * tile index. UpdateAllPotions rebuilds the tiles without marking one, so SelectPotion must follow
 * it. An accepted click moves the mark and then calls the listener.
 */
namespace Tessary.Client.Game.Spire.Cauldron.Studying;

/// <summary>Shows a tile for each potion effect. The tiles of effects that are still secret are empty.</summary>
public sealed class PotionEffectListMediator : Component
{
    private readonly List<PotionEffectViewMediator> potionEffectViews = [];

    [Wired] private readonly Template tileTemplate = null!;
    [Wired] private readonly Node effectListContainer = null!;

    [Inject] private readonly Container container = null!;

    private int selectedIndex;
    private Action<int>? onSelectPotionEffect;

    public void UpdateAllPotions(List<IPotionEffect> unlocked, IPotionEffect? teased, int total)
    {
        potionEffectViews.ForEach(view => view.Node.DestroyNow());
        potionEffectViews.Clear();
        unlocked.ForEach(InstantiatePotionEffectView);
        if (teased is not null)
            InstantiatePotionEffectView(teased);
        // With 5 unlocked effects, one teased and a total of 12, this adds 6 placeholders, the
        // first named LockedPotionEffect_6. A total that is already reached adds none.
        while (potionEffectViews.Count < total)
            InstantiatePotionEffectView(new PotionEffect($"LockedPotionEffect_{potionEffectViews.Count}"));
    }

    /// <summary>
    /// Does not clear the mark on the previous tile or call the listener; OnClickEffect does both.
    /// </summary>
    public void SelectPotion(int index)
    {
        selectedIndex = index;
        potionEffectViews.ElementAtOrDefault(index)?.SetSelected(true);
    }

    /// <summary>The listener gets the index of the tile that the player has chosen.</summary>
    public void SetPotionEffectSelectListener(Action<int> action) => onSelectPotionEffect = action;

    private void InstantiatePotionEffectView(IPotionEffect effect)
    {
        // Taken before the view is added, so it equals the view's position, and the click handler
        // captures it.
        var index = potionEffectViews.Count;
        var view = container.Instantiate<PotionEffectViewMediator>(tileTemplate, effectListContainer);
        view.Node.Name = $"CauldronEffectView_{index + 1}";
        potionEffectViews.Add(view);
        view.SetPotion(effect, () => OnClickEffect(index));
    }

    private void OnClickEffect(int index)
    {
        if (index == selectedIndex
            || potionEffectViews[index].GetCurrentState() is PotionEffectState.Locked or PotionEffectState.Unknown)
            return;
        potionEffectViews.ElementAtOrDefault(selectedIndex)?.SetSelected(false);
        SelectPotion(index);
        onSelectPotionEffect?.Invoke(index);
    }
}
