namespace Tessary.Client.Game.Spire.Cauldron.Studying;

/// <summary>A value now, and what the next level makes of it.</summary>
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

    /// <param name="next">None if there is no next level.</param>
    public void SetData(string current, string? next)
    {
        currentValue.Text = current;
        updateValue.Text = next;
        upgradePanel.SetActive(next is not null);
    }
}
