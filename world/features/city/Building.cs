using System.Text.Json.Serialization;

namespace Tessary.World.Features;

/// <summary>What a building is doing. Saved by number: add new values at the end.</summary>
internal enum Activity
{
    Idle,
    UnderConstruction,

    /// <summary>The building is working, or its yield is waiting to be picked up.</summary>
    Producing,
}

/// <summary>A building or street in a city. During an upgrade, it already has the blueprint of the new level.</summary>
internal sealed record Building(int Id, string BlueprintId, int X, int Y)
{
    public Activity Activity { get; init; }

    /// <summary>When the activity ends, in Unix seconds.</summary>
    public long Due { get; init; }

    /// <summary>The number of the current product; see <see cref="Product.Option"/>.</summary>
    public int Option { get; init; }

    /// <summary>
    /// The product as it was ordered, or the rest of it if the player has already collected a part. Null if the building produces
    /// by itself, or if the order is older than this property.
    /// </summary>
    [JsonPropertyName("Special")]
    public Product? OrderedProduct { get; init; }

    /// <summary>How many stages an evolving building has grown; 0 for all other buildings.</summary>
    public int Growth { get; init; }

    /// <summary>How many different buildings of its <see cref="BuildingSet"/> stand next to this building.</summary>
    public int Company { get; init; }

    /// <summary>Whether the building was taken from the inventory and is still under construction.</summary>
    public bool IsUnpacked { get; init; }

    /// <summary>
    /// The price that the player paid for a building or level under construction. Null if it cost nothing, or if the construction
    /// began when prices were not saved; see <see cref="LatePrices.Before"/>.
    /// </summary>
    public Amounts? Paid { get; init; }

    /// <summary>
    /// When the building lost its connection, such as the street to the main hall. Its timers stand still until it is connected
    /// again.
    /// </summary>
    public long? CutOffAt { get; init; }

    /// <summary>Whether a part of the last yield is still in the building, because the stores had no room for it.</summary>
    [JsonIgnore]
    public bool HoldsRest => OrderedProduct is { Option: 0 };

    [JsonIgnore]
    public Blueprint Blueprint => Blueprints.Find(BlueprintId)!;

    /// <summary>The blueprint of the last finished level; null if there is none yet.</summary>
    [JsonIgnore]
    public Blueprint? Finished => Activity != Activity.UnderConstruction ? Blueprint : IsUnpacked ? null : Blueprint.Previous;

    /// <summary>
    /// The stage of an evolving building, from 1; always 1 for other buildings. The building's yield, population and culture are
    /// multiplied by the stage.
    /// </summary>
    [JsonIgnore]
    public int Stage => Growth + 1;

    /// <summary>The product being made; null if there is none.</summary>
    [JsonIgnore]
    public Product? Product => OrderedProduct is { } ordered && ordered.Option == Option ? ordered : ProductOf(Option);

    [JsonIgnore]
    public bool IsConnected => CutOffAt is null;

    public Product? ProductOf(int option) =>
        Blueprint.ProductOf(option) is { } product ? product with { Amount = product.Amount * Stage } : null;
}
