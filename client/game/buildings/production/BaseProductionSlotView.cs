using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>The tooltip of a product that can be put into a queue.</summary>
public sealed class QueueProductionSlotTooltip()
    : BaseTooltipWithParam<QueueProductionSlotTooltipParameter>(DialogConstants.QueueProductionSlotTooltip);

/// <param name="Time">In seconds.</param>
/// <param name="ResourceInfos">The costs.</param>
public sealed record QueueProductionSlotTooltipParameter(string Title, int Time, IResourceInfo[] ResourceInfos)
{
    public int? Amount { get; init; }
    public int Level { get; init; }
    public Sprite? Icon { get; init; }
    public bool IsBoosted { get; init; }
}

/// <summary>A product that can be put into a queue.</summary>
public abstract class BaseProductionSlotView : Component
{
    [Wired] private readonly Image productImage = null!;
    [Wired] private readonly Text headline = null!;
    [Wired] private readonly DesaturateShaderGroup desaturationGroup = null!;
    [Wired] private readonly Node lockPanel = null!;

    [Wired]
    public Button ProductButton { get; private set; } = null!;

    [Wired]
    public QueueProductionSlotTooltip Tooltip { get; private set; } = null!;

    /// <summary>Null until <see cref="SetProduct"/>.</summary>
    public IEntityProduct Product { get; private set; } = null!;

    public Sprite? ProductSprite => productImage.Sprite;

    public abstract bool IsProductionPossible { get; }

    public abstract bool HasEnoughResources { get; }

    /// <summary>How many units, spells or goods a single order contains.</summary>
    public abstract int ProducibleAmount { get; }

    [field: Inject]
    protected IQueueProductionSlotTooltipParameterFactory TooltipParameters { get; private set; } = null!;

    [field: Inject]
    protected IProductionQueueDataProvider Queues { get; private set; } = null!;

    [field: Inject]
    protected IResourceModelDataProvider Resources { get; private set; } = null!;

    public abstract void SetProduct(IEntityProduct product);

    public void ShowTooltip(ICityEntity producer) => Tooltip.ShowTooltip(GetTooltipParam(producer));

    protected abstract QueueProductionSlotTooltipParameter GetTooltipParam(ICityEntity producer);

    protected void SetProductConfig(IEntityProduct product, string name, Sprite? sprite, bool isAvailable)
    {
        Product = product;
        headline.Text = name;
        productImage.Sprite = sprite;
        lockPanel.SetActive(!isAvailable);
        desaturationGroup.Desaturate(!isAvailable);
        ProductButton.Interactable = isAvailable;
    }
}
