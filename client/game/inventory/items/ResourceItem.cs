using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>An item that gives the player resources. The amount is a share of the storage's capacity.</summary>
public interface IResourceItem : IInstantItem
{
    /// <inheritdoc cref="IResourceItemConfig.ResourceTypes"/>
    ResourceType[] ResourceTypes { get; }

    float Factor { get; }
}

public sealed class ResourceItem(InventoryItemVO vo, IResourceItemConfig config) : InstantItem(vo, config), IResourceItem
{
    public override InstantItemType InstantItemType => InstantItemType.RESOURCE;

    public override bool IsUsableFromInventory => ResourceTypes.Length > 0;

    public override string NotUsableFromInventoryText =>
        this._("LOB_162|You have to research further before you can use this item.");

    public ResourceType[] ResourceTypes => config.ResourceTypes;

    public float Factor => config.Factor;

    protected override double Strength => Factor;
}
