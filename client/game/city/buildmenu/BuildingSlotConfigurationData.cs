namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>Whether the player can build one building of the build menu, and what is missing.</summary>
public sealed record BuildingSlotConfigurationData
{
    public bool IsResearched { get; init; }

    public bool HasMaximumBuildAmount { get; init; }

    /// <summary>All levels together.</summary>
    public int CurrentBuildingCount { get; init; }

    /// <summary>The count has reached its cap, whatever that is.</summary>
    public bool CanOnlyBeBuiltOnceAndHasBuilt { get; init; }

    /// <summary>Always so for a price in diamonds, which is checked when it is paid.</summary>
    public bool HasEnoughResources { get; init; }

    /// <summary>0 when no goods are missing, or diamonds cannot make up for what is.</summary>
    public int PremiumCostToAcquireMissingResources { get; init; }

    public bool HasEnoughWorkers { get; init; }

    public bool HasEnoughPopulation { get; init; }

    public bool HasEnoughCulture { get; init; }

    /// <summary>The player holds the provisions that the building occupies.</summary>
    public bool CanSatisfyRequirements { get; init; }

    public bool DoesRequirePremiumPurchaseForResources => PremiumCostToAcquireMissingResources > 0;

    public bool CanBePaid => HasEnoughResources || DoesRequirePremiumPurchaseForResources;

    /// <summary>Without a free builder the card leads to the builders' hut, so nothing needs to suffice.</summary>
    public bool IsAffordableOrLacksBuilder => (CanBePaid && HasEnoughPopulation && HasEnoughCulture) || !HasEnoughWorkers;

    public string GetRestrictionText() =>
        CanOnlyBeBuiltOnceAndHasBuilt ? this._("MOBILE_160|Building limit reached")
        : !IsResearched ? this._("Unlock technology")
        : IsAffordableOrLacksBuilder ? ""
        : CanBePaid && !HasEnoughPopulation ? this._("Not enough population")
        : CanBePaid ? this._("Not enough culture")
        : this._("MOBILE_29|Not enough resources");
}
