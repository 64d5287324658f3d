namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>Whether the player can build one building of the build menu, and what is missing.</summary>
public sealed record BuildingSlotConfigurationData
{
    public bool IsResearched { get; init; }

    public bool HasMaximumBuildAmount { get; init; }

    /// <summary>How many of this building the city already has.</summary>
    public int CurrentBuildingCount { get; init; }

    /// <summary>Whether the city's limit for these buildings is reached. The limit can be higher than one.</summary>
    public bool CanOnlyBeBuiltOnceAndHasBuilt { get; init; }

    /// <summary>Always true if the building costs diamonds, because these are checked only when the player pays.</summary>
    public bool HasEnoughResources { get; init; }

    /// <summary>The price of the missing goods in diamonds. 0 if none are missing, or if diamonds cannot buy them.</summary>
    public int PremiumCostToAcquireMissingResources { get; init; }

    public bool HasEnoughWorkers { get; init; }

    public bool HasEnoughPopulation { get; init; }

    public bool HasEnoughCulture { get; init; }

    /// <summary>Whether other buildings provide enough of the resources that this building permanently needs.</summary>
    public bool CanSatisfyRequirements { get; init; }

    public bool DoesRequirePremiumPurchaseForResources => PremiumCostToAcquireMissingResources > 0;

    public bool CanBePaid => HasEnoughResources || DoesRequirePremiumPurchaseForResources;

    /// <summary>The costs matter only when a builder is free.</summary>
    public bool IsAffordableOrLacksBuilder => (CanBePaid && HasEnoughPopulation && HasEnoughCulture) || !HasEnoughWorkers;

    public string GetRestrictionText() =>
        CanOnlyBeBuiltOnceAndHasBuilt ? this._("MOBILE_160|Building limit reached")
        : !IsResearched ? this._("Unlock technology")
        : IsAffordableOrLacksBuilder ? ""
        : CanBePaid && !HasEnoughPopulation ? this._("Not enough population")
        : CanBePaid ? this._("Not enough culture")
        : this._("MOBILE_29|Not enough resources");
}
