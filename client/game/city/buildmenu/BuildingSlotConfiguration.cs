using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.City.BuildMenu;

public sealed record BuildingSlotButtonConfiguration(
    bool ShouldActivateButton, ButtonStyleType ButtonStyle, Sprite? ButtonIcon, string ButtonText, Action ButtonOnClickHandler);

/// <summary>A snapshot of what one card of the build menu shows.</summary>
public sealed record BuildingSlotConfiguration
{
    public required ICityEntityConfig CityEntityConfig { get; init; }

    /// <summary>The building's picture. Null if it has not been loaded yet.</summary>
    public Sprite? LoadedEntityImage { get; set; }

    public string NameHeader => CityEntityConfig.Name;

    public string BacksideNameHeader => NameHeader;

    public string LoreToolTipText { get; init; } = "";

    public BuildingSlotButtonConfiguration? ButtonConfig { get; init; }

    /// <summary>A second button, which buys land with coins instead of diamonds.</summary>
    public BuildingSlotButtonConfiguration? ExpansionButtonConfig { get; init; }

    public bool ShouldShowExpansionButton => ExpansionButtonConfig is not null;

    /// <summary>If the list is empty, the card does not show it.</summary>
    public IReadOnlyList<IResourceInfo> Requirements { get; init; } = [];

    /// <inheritdoc cref="Requirements"/>
    public IReadOnlyList<IResourceInfo> Costs { get; init; } = [];

    /// <inheritdoc cref="Requirements"/>
    public IReadOnlyList<IResourceInfo> Benefits { get; init; } = [];

    /// <summary>Shown instead of <see cref="Benefits"/> if <see cref="IsMixedProduction"/> is true.</summary>
    public IReadOnlyList<IResourceInfo> BenefitsWithoutDuplicateProductions { get; init; } = [];

    public bool IsMixedProduction { get; init; }

    public bool IsBoostedGood { get; init; }

    public bool IsPremium { get; init; }

    /// <summary>Whether the building has not been researched yet.</summary>
    public bool ShouldShowLock { get; init; }

    public bool ShouldDesaturate => ShouldShowLock;

    /// <summary>Whether the city already has as many of these buildings as allowed.</summary>
    public bool ShouldShowCheckmark { get; init; }

    /// <summary>Tells the player why the building cannot be placed.</summary>
    public string RestrictionText { get; init; } = "";

    public bool ShouldShowRestrictionText => RestrictionText != "";

    public string AmountMarkerText { get; init; } = "";

    public bool ShouldShowAmountMarkerText => AmountMarkerText != "";

    public bool ShouldShowProvinceInfo { get; init; }

    public int ClearedProvinces { get; init; }

    public int RequiredProvinces { get; init; }

    /// <summary>Whether the button shows a reduced price.</summary>
    public bool ShouldShowValueManipulationButton { get; init; }

    /// <summary>The price before it was reduced.</summary>
    public int OriginalVMValue { get; init; }

    public int DiscountedVMPercentage { get; init; }

    /// <summary>How many seconds the sale still lasts.</summary>
    public int RemainingSaleTime { get; set; }

    public bool ShouldShowCountdownBanner => RemainingSaleTime > 0;
}
