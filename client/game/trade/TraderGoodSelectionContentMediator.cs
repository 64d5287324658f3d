using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Trade;

/// <summary>Lists the goods that can be traded, in a row for each tier. A click chooses a good and closes the window.</summary>
public sealed class TraderGoodSelectionContentMediator : AbstractContent<GoodSelectionData>
{
    [Wired] private readonly GoodsSelectionRowView[] rows = [];

    [Inject] private readonly IGoodsSelectionAdapterFactory factory = null!;

    private AbstractSelectionAdapterForGoods[] adapters = [];
    private GoodSelectionData? data;

    protected override void SetupUI() => adapters = [.. rows.Select(factory.Create)];

    protected override void UpdateUIWithData(GoodSelectionData selection)
    {
        data = selection;
        ShowGoods();
    }

    [Inject]
    private void Listen(ResourcesUpdateSignal updated) => Subscribe(updated, _ => ShowGoods());

    private void ShowGoods()
    {
        if (data is not { } selection)
            return;
        foreach (var adapter in adapters)
        {
            adapter.Apply(selection.OtherSelectedResource, good =>
            {
                Close();
                selection.Callback(good);
            });
        }
    }
}
