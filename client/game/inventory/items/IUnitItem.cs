namespace Tessary.Client.Game.Inventory.Items;

/// <summary>Brings new troops.</summary>
public interface IUnitItem : IInstantItem
{
    /// <summary>In squads.</summary>
    int Stacks { get; }
}
