using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>A tooltip that shows how long a product takes and what it costs.</summary>
public class QueueProductionSlotTooltipContentMediator : TooltipContentWithParamMediator<QueueProductionSlotTooltipParameter>
{
    private const int MINIMUM_VALUE_TO_SHOW_AMOUNT = 1;

    [Wired] private readonly Text title = null!, timeText = null!, amountText = null!;
    [Wired] private readonly ResourceContainerView costs = null!;
    [Wired] private readonly Node details = null!;
    [Wired] private readonly Image productIcon = null!;

    /// <summary>The marks that show a unit's level. The middle mark comes first in the array.</summary>
    [Wired] private readonly Node[] levelMarks = [];

    [Inject] private readonly ISettings settings = null!;

    protected FontColors Colors => settings.GetFontColors()!;

    public override void Init(QueueProductionSlotTooltipParameter slot)
    {
        base.Init(slot);
        title.Text = slot.Title;
        timeText.Text = GetTimeText();
        timeText.Color = GetTimeTextColor();
        costs.SetResourceInfos(slot.ResourceInfos);
        details.SetActive(slot.Icon is not null || slot.Level > 0);
        productIcon.Node.SetActive(slot.Icon is not null);
        productIcon.Sprite = slot.Icon;
        foreach (var (index, mark) in levelMarks.Index())
            mark.SetActive(slot.Level == 2 ? index > 0 : index < slot.Level);
        amountText.Node.SetActive(slot.Amount > MINIMUM_VALUE_TO_SHOW_AMOUNT);
        amountText.Text = slot.Amount.ToString();
        amountText.Color = slot.IsBoosted ? Colors.Boosted : Colors.Dark;
    }

    protected virtual string GetTimeText() => TimeFormatting.GetStaticTimeDisplay(Param.Time);

    protected virtual Color GetTimeTextColor() => Colors.Dark;
}
