namespace Tessary.Client.Game.Spire.Cauldron.Studying;

/// <summary>Shows one value of a potion effect, at the current level and at the next one.</summary>
public sealed class PotionEffectUpdateRow : Component
{
    [Wired] private readonly Image iconImage = null!;
    [Wired] private readonly Text currentValue = null!, updateValue = null!;
    [Wired] private readonly Node upgradePanel = null!;

    public void SetData(Sprite? icon, string current, string? next)
    {
        iconImage.Sprite = icon;
        SetData(current, next);
    }

    /// <param name="next">If null, only the current value is shown.</param>
    public void SetData(string current, string? next)
    {
        currentValue.Text = current;
        updateValue.Text = next;
        upgradePanel.SetActive(next is not null);
    }
}
