namespace Tessary.World.Features;

/// <summary>The recipes on offer in a player's academy, and what is being crafted.</summary>
internal sealed class Workbench
{
    public List<int> Offer { get; set; } = [];

    /// <summary>Recipes of the offer that have been crafted already.</summary>
    public List<int> Collected { get; set; } = [];

    /// <summary>When new recipes replace the ones on offer, in Unix seconds.</summary>
    public long RefreshDue { get; set; }

    /// <summary>The id of the recipe that is being crafted, or waits to be collected; 0 for none.</summary>
    public int Active { get; set; }

    public long ActiveDue { get; set; }
}
