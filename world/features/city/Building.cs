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

/// <summary>
/// Something that stands in a city, streets included. Under construction it already has the level it is getting.
/// </summary>
internal sealed record Building(int Id, string BlueprintId, int X, int Y)
{
    public Activity Activity { get; init; }

    /// <summary>When the activity ends, in Unix seconds.</summary>
    public long Due { get; init; }

    /// <summary>The product being made.</summary>
    public int Option { get; init; }

    /// <summary>The product on the terms it was started under, if these were better than usual.</summary>
    public Product? Special { get; init; }

    /// <summary>How many stages the building has grown since its first.</summary>
    public int Growth { get; init; }

    /// <summary>How many other kinds of its building set it touches.</summary>
    public int Company { get; init; }

    /// <summary>
    /// Whether the building comes from the inventory and is still being put up, so that no level of it is in use yet.
    /// </summary>
    public bool IsUnpacked { get; init; }

    /// <summary>
    /// When the building lost its connection, such as the street to the main hall. Its time stands still until it has one again.
    /// </summary>
    public long? CutOffAt { get; init; }

    /// <summary>Whether the building still holds a part of its last yield, for which the stores had no room.</summary>
    [JsonIgnore]
    public bool HoldsRest => Special is { Option: 0 };

    [JsonIgnore]
    public Blueprint Blueprint => Blueprints.Find(BlueprintId)!;

    /// <summary>
    /// The level that is in use: the one before while it is being upgraded, none while it is first being built.
    /// </summary>
    [JsonIgnore]
    public Blueprint? Finished => Activity != Activity.UnderConstruction ? Blueprint : IsUnpacked ? null : Blueprint.Previous;

    /// <summary>From 1. The building's yield, population and culture are those of its blueprint, times the stage.</summary>
    [JsonIgnore]
    public int Stage => Growth + 1;

    /// <summary>What it is making.</summary>
    [JsonIgnore]
    public Product? Product => Special is { } special && special.Option == Option ? special : ProductOf(Option);

    [JsonIgnore]
    public bool IsConnected => CutOffAt is null;

    public Product? ProductOf(int option) =>
        Blueprint.ProductOf(option) is { } product ? product with { Amount = product.Amount * Stage } : null;
}
