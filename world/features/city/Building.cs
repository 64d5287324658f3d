using System.Text.Json.Serialization;

namespace Tessary.World.Features;

/// <summary>Saved by number: add new ones at the end.</summary>
internal enum Activity
{
    Idle,
    UnderConstruction,

    /// <summary>Also once the time is up, until the yield is picked up.</summary>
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

    /// <summary>By how many stages it has grown.</summary>
    public int Growth { get; init; }

    /// <summary>How many other kinds of its building set it touches.</summary>
    public int Company { get; init; }

    /// <summary>A site on which a building from the inventory is put up. No lower level of it ever stood here.</summary>
    public bool IsUnpacked { get; init; }

    /// <summary>When it lost its way to the town hall. Its time stands still from then on.</summary>
    public long? CutOffAt { get; init; }

    /// <summary>Whether it holds what a full store had no room for, after the rest of the yield was picked up.</summary>
    [JsonIgnore]
    public bool HoldsRest => Special is { Option: 0 };

    [JsonIgnore]
    public Blueprint Blueprint => Blueprints.Find(BlueprintId)!;

    /// <summary>
    /// The level that is in use: the one before while it is being upgraded, none while it is first being built.
    /// </summary>
    [JsonIgnore]
    public Blueprint? Finished => Activity != Activity.UnderConstruction ? Blueprint : IsUnpacked ? null : Blueprint.Previous;

    /// <summary>From 1. A building brings that many times what its blueprint says.</summary>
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
