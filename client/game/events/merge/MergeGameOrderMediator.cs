namespace Tessary.Client.Game.Events.Merge;

/// <summary>Shows the customers' orders, each in a slot of its own. A slot stays hidden until its first order arrives.</summary>
public sealed class MergeGameOrderMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly List<MergeGameOrderView> views = [];

    [Inject] private readonly IMergeBoardModelDataProvider board = null!;

    public MergeGameOrderView? GetViewForOffer(string chestId) => views.Find(view => view.IsSameOffer(chestId));

    protected override void OnStart()
    {
        foreach (var (slot, view) in views.Index())
        {
            view.SetSlotId(slot);
            view.Node.SetActive(false);
        }

        RefreshUI();
    }

    [Inject]
    private void Listen(MergeBoardOrdersUpdatedSignal updated) => Subscribe(updated, RefreshUI);

    private void RefreshUI()
    {
        foreach (var (view, order) in views.Zip(board.GetOrders()))
        {
            view.Node.SetActive(true);
            view.UpdateUI(order);
        }
    }
}
