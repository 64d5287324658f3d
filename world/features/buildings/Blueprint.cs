namespace Tessary.World.Features;

/// <summary>A kind of building at a certain level. The costs do not include those of lower levels.</summary>
internal sealed record Blueprint(string Id, People People, Design Design, int Level)
{
    public required Amounts Costs { get; init; }

    public required Amounts Capacity { get; init; }

    public required Product[] Products { get; init; }

    public int Seconds { get; init; }

    public int PopulationDemand { get; init; }

    public int CultureDemand { get; init; }

    public int Population { get; init; }

    public Role Role => Design.Role;

    public int Width => Design.Width + (IsGrown ? 1 : 0);

    public int Length => Design.Length + (IsGrown ? 1 : 0);

    private bool IsGrown => Design.GrowsAt > 0 && Level >= Design.GrowsAt;

    /// <summary>The client's id of the race or guest people that owns the building; "all" if humans and elves share it.</summary>
    public string Race => Design.GuestRace ?? (Design.IsForAll ? "all" : People.Id);

    /// <summary>How fast the building trains troops. Barracks of level 1 have a speed of 1.</summary>
    public int TrainingSpeed => Role == Role.Barracks ? Blueprints.TopTrainingSpeed * Level / Design.Levels : 0;

    /// <summary>
    /// The culture that the building provides. It grows with the level only for wonders and for buildings with stages.
    /// </summary>
    public int Culture => Role == Role.Wonder || Design.Stages > 0 ? Design.Culture * Level : Design.Culture;

    /// <summary>Whether the building produces again and again without being told to.</summary>
    public bool IsAutomatic => Role == Role.Residence || Design.Yield is not null || Design.Choices.Length > 0
        || (Role == Role.Trader && Products.Length > 0);

    public int Builders => Role is Role.Street or Role.WorkerHut ? 0 : 1;

    public int QueueSlots => Design.HasQueue ? Math.Min(Blueprints.MaxQueueSlots, 2 + Level / 2) : 0;

    /// <summary>What the player gets for selling the building.</summary>
    public Amounts Resale => Costs.Where(cost => cost.Key is Resources.Money or Resources.Supplies)
        .ToDictionary(cost => cost.Key, cost => cost.Value / 4);

    /// <summary>How many spell fragments the player gets for taking the building apart in the inventory.</summary>
    public int SpellFragments => Role == Role.Street ? 1 : 5 * Width * Length;

    public Blueprint? Next => Blueprints.Find(People, Design.Key, Level + 1);

    public Blueprint? Previous => Blueprints.Find(People, Design.Key, Level - 1);

    /// <summary>After how many seconds of work the player can collect what has been made so far.</summary>
    public int EarlyPickupOf(Product product) =>
        IsAutomatic && !Design.IsPartOfSet && product.Resource != Resources.Random
        ? Blueprints.EarlyPickupSeconds : product.Seconds;

    public int Provided(string provision) => Design.Provides.GetValueOrDefault(provision) * Level;

    public int Needed(string provision) => Design.Needs.GetValueOrDefault(provision) * Level;

    public Product? ProductOf(int option) => Products.ElementAtOrDefault(option - 1);

    public override string ToString() => Id;
}
