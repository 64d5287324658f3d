namespace Tessary.Client.Game.Events.Merge;

/// <summary>Gives each slot the order of its place.</summary>
public sealed class MergeGameOrderMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly List<MergeGameOrderView> views = [];

    [Inject] private readonly IMergeBoardModelDataProvider board = null!;

    public MergeGameOrderView? GetViewForOffer(string chestId) => views.Find(view => view.IsSameOffer(chestId));

    protected override void OnStart()
    {
        foreach (var (slot, view) in views.Index())
            view.SetSlotId(slot);
    }

    [Inject]
    private void Listen(MergeBoardOrdersUpdatedSignal updated) => Subscribe(updated, () =>
    {
        foreach (var (view, order) in views.Zip(board.GetOrders()))
            view.UpdateUI(order);
    });
}
