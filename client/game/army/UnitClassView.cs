namespace Tessary.Client.Game.Army;

/// <summary>Shows the icon and the name of a unit class. Hidden until <see cref="SetUnitClass"/> is called.</summary>
public sealed class UnitClassView : Component
{
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly Text label = null!;

    [Inject] private readonly IUnitSpriteResolver unitSprites = null!;
    [Inject] private readonly IUnitConfigDataProvider units = null!;

    public void SetUnitClass(UnitClass unitClass)
    {
        Node.SetActive(true);
        icon.Sprite = unitSprites.GetSpriteForUnitClass(unitClass);
        label.Text = units.GetUnitClassName(unitClass) ?? "";
    }
}
