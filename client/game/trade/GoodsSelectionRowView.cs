using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Trade;

public enum GoodsSelectionRowType
{
    COMMON,
    SENTIENT,
    ASCENDED,

    /// <summary>Ascended goods for a merchant. A good is disabled if the player has less than the merchant takes.</summary>
    ASCENDED_MERCHANT,
}

/// <summary>Shows the goods of one tier, with a few goods in each panel.</summary>
public sealed class GoodsSelectionRowView : Component
{
    [Wired] private readonly int maxGoodsPerPanel = 3;
    [Wired] private readonly Template panelTemplate = null!, buttonTemplate = null!;
    [Wired] private readonly Node panels = null!;
    [Wired] private readonly Text infoText = null!;

    [Inject] private readonly Container container = null!;

    private int count;

    public GoodsSelectionRowType RowType { get; set; }

    public void AddGoodsButton(IGoodsInfo good, Action<IGoodsInfo> action) => AddButton().Init(good, action);

    public void AddUnavailableGoodsButton(IGoodsInfo good) => AddButton().InitUnavailable(good);

    public void AddLockedGoodsButton() => AddButton().InitLocked();

    public void ClearRow()
    {
        foreach (var panel in panels.Children.ToList())
            panel.DestroyNow();
        count = 0;
        ShowInfoText(false);
    }

    public void ShowInfoText(bool isShown) => infoText.Node.SetActive(isShown);

    private GoodsButtonComponent AddButton()
    {
        var index = count++ / maxGoodsPerPanel;
        var panel = index < panels.Children.Count ? panels.Children[index] : container.Instantiate(panelTemplate, panels);
        return container.Instantiate<GoodsButtonComponent>(buttonTemplate, panel);
    }
}
