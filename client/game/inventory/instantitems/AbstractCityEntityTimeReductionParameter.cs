using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Inventory.InstantItems;

public abstract class AbstractCityEntityTimeReductionParameter(ICityEntity entity) : TimeReductionWindowParameter
{
    [field: Inject] protected UseTimeReductionItemForCityEntityCommand UseItem { get; private set; } = null!;

    protected ICityEntity CityEntity => entity;

    public override int GetRemainingTime() => entity.GetRemainingTimeUntilStateTransition();

    public override bool ShouldActivateButton() => !entity.IsInteractionDisabled;

    public override void UseTimeReductionItem(ITimeReductionItem item) => UseItem.Execute(entity, item);
}
