using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.City;

namespace Tessary.Client.Game.Buildings.Population;

/// <summary>A tab that shows a slot for each builder of the workers' hut.</summary>
public sealed class WorkersHutContent : BaseCityEntityContent
{
    [Wired] private readonly WorkersSlot[] builderSlots = [];

    [Inject] private readonly IWorkersDataProvider workersDataProvider = null!;

    protected override void UpdateUIWithData(ICityEntity entity)
    {
        base.UpdateUIWithData(entity);
        FillSlots();
    }

    [Inject]
    private void Listen(CityEntityUpdatedSignal updated) => Subscribe(updated, (_, _) => FillSlots());

    private void FillSlots()
    {
        var queue = workersDataProvider.GetBuildingQueue();
        foreach (var (index, slot) in builderSlots.Index())
            slot.SetSlot(queue.ElementAtOrDefault(index), index);
    }
}
