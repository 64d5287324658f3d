namespace Tessary.Client.Game.Army.Battles;

/// <summary>Rates a unit's strength against one unit class, like a star rating with swords.</summary>
public sealed class UnitRatingView : Component
{
    [Wired] private readonly Image background = null!, unitIcon = null!;
    [Wired] private readonly Text unitClassText = null!;
    [Wired] private readonly Image[] swords = [];
    [Wired] private readonly Color deactivatedColor;

    public void Setup(Sprite? sprite, Color color, string unitClassName, int strength)
    {
        background.Color = color;
        unitIcon.Sprite = sprite;
        unitClassText.Text = unitClassName;
        foreach (var (index, sword) in swords.Index())
            sword.Color = index < strength ? Color.White : deactivatedColor;
    }
}
