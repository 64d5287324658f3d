using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.City.BuildMenu;

public sealed record BuildingSlotButtonConfiguration(
    bool ShouldActivateButton, ButtonStyleType ButtonStyle, Sprite? ButtonIcon, string ButtonText, Action ButtonOnClickHandler);

/// <summary>What one card of the build menu shows, as of the moment it was made.</summary>
public sealed record BuildingSlotConfiguration
{
    public required ICityEntityConfig CityEntityConfig { get; init; }

    /// <summary>The building's picture, once somebody has loaded it.</summary>
    public Sprite? LoadedEntityImage { get; set; }

    public string NameHeader => CityEntityConfig.Name;

    public string BacksideNameHeader => NameHeader;

    public string LoreToolTipText { get; init; } = "";

    public BuildingSlotButtonConfiguration? ButtonConfig { get; init; }

    /// <summary>The second button of an expansion that can be had in two ways.</summary>
    public BuildingSlotButtonConfiguration? ExpansionButtonConfig { get; init; }

    public bool ShouldShowExpansionButton => ExpansionButtonConfig is not null;

    /// <summary>A list without rows is not shown.</summary>
    public IReadOnlyList<IResourceInfo> Requirements { get; init; } = [];

    /// <inheritdoc cref="Requirements"/>
    public IReadOnlyList<IResourceInfo> Costs { get; init; } = [];

    /// <inheritdoc cref="Requirements"/>
    public IReadOnlyList<IResourceInfo> Benefits { get; init; } = [];

    /// <summary>Takes the place of <see cref="Benefits"/> for a mixed production.</summary>
    public IReadOnlyList<IResourceInfo> BenefitsWithoutDuplicateProductions { get; init; } = [];

    public bool IsMixedProduction { get; init; }

    public bool IsBoostedGood { get; init; }

    public bool IsPremium { get; init; }

    /// <summary>Not researched yet.</summary>
    public bool ShouldShowLock { get; init; }

    public bool ShouldDesaturate => ShouldShowLock;

    /// <summary>Built as often as it may be.</summary>
    public bool ShouldShowCheckmark { get; init; }

    /// <summary>Why the building cannot be placed.</summary>
    public string RestrictionText { get; init; } = "";

    public bool ShouldShowRestrictionText => RestrictionText != "";

    public string AmountMarkerText { get; init; } = "";

    public bool ShouldShowAmountMarkerText => AmountMarkerText != "";

    public bool ShouldShowProvinceInfo { get; init; }

    public int ClearedProvinces { get; init; }

    public int RequiredProvinces { get; init; }

    /// <summary>The price is reduced, and the button says so.</summary>
    public bool ShouldShowValueManipulationButton { get; init; }

    /// <summary>The price before it was reduced.</summary>
    public int OriginalVMValue { get; init; }

    public int DiscountedVMPercentage { get; init; }

    /// <summary>In seconds.</summary>
    public int RemainingSaleTime { get; set; }

    public bool ShouldShowCountdownBanner => RemainingSaleTime > 0;
}
