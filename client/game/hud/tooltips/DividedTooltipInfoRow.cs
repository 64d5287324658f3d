using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Hud.Tooltips;

/// <summary>A row of a tooltip. It shows one amount, or two amounts side by side.</summary>
public sealed class DividedTooltipInfoRow : Component
{
    [Wired] private readonly Node divider = null!, darkBackground = null!;
    [Wired] private readonly Template elementTemplate = null!;
    [Wired] private readonly int maxSlotCount = 2;

    private int addedElements;

    public bool IsFull => addedElements >= maxSlotCount;

    public void AddInfoElement(IResourceInfo info)
    {
        elementTemplate.Instantiate(Node).Require<DividedTooltipInfoRowElement>().Setup(info);
        divider.SetActive(++addedElements > 1);
    }

    public void SetBackground(bool useDark) => darkBackground.SetActive(useDark);
}
