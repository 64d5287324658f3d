namespace Tessary.World.Features;

internal sealed class InventoryFeature : Feature
{
    public static ResponseInventoryServiceUpdateItems Describe(Turn turn) => new()
    {
        ResponseData = turn.City.Inventory.ConvertAll(item => new InventoryItemVO
        {
            id = item.Id,
            amount = item.Amount,
            type = item.Type,
            subtype = item.SubType,
            properties =
            [
                .. item.Chapter > 0 ? [new ChapterBasedInventoryItemPropertyVO { chapter = item.Chapter }] : Array.Empty<AbstractInventoryItemPropertyVO>(),
                .. item.Stage > 0 ? [new InventoryItemEvoBuildingPropertyVO { stage = item.Stage }] : Array.Empty<AbstractInventoryItemPropertyVO>(),
            ],
        }),
    };

    public override IEnumerable<ServerResponse> Totals(Turn turn) => [Describe(turn)];
}
