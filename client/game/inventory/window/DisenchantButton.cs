using Tessary.Client.Engine.Ui;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>A button that turns an item into spell fragments. It shows how many fragments the player gets.</summary>
public sealed class DisenchantButton : Component
{
    [Wired] private readonly Button button = null!;
    [Wired] private readonly Image itemIcon = null!;
    [Wired] private readonly Node bonusArrow = null!;
    [Wired] private readonly Text spellFragmentAmount = null!;
    [Wired] private readonly Color bonusColor, normalColor;
    [Wired] private readonly DesaturateShaderGroup desaturateShaderGroup = null!;

    public void Setup(int amount, Sprite? icon, bool hasBonus)
    {
        spellFragmentAmount.Text = amount.AsFormattedAmount();
        spellFragmentAmount.Color = hasBonus ? bonusColor : normalColor;
        bonusArrow.SetActive(hasBonus);
        itemIcon.Sprite = icon ?? itemIcon.Sprite;
    }

    public void Enable(bool shouldEnable)
    {
        button.Interactable = shouldEnable;
        desaturateShaderGroup.Desaturate(!shouldEnable);
    }

    public void Show(bool shouldShow) => Node.SetActive(shouldShow);

    public void AddListener(Action onClick) => button.Clicked += onClick;
}
