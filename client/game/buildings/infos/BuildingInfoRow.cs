using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>One row in the list of a building's stats.</summary>
public interface IBuildingInfoRow
{
    bool ShouldBeShown();

    bool ShouldBeShownInTooltip();

    /// <summary>The template for the view of this row. Null if the row uses the default template of the list.</summary>
    Template? GetMediator();

    ICityEntityConfig CurrentLevelEntityConfig { get; }

    ICityEntityConfig? NextLevelEntityConfig { get; }

    int CityEntityId { get; }

    ResourceType? GetResourceType();

    Sprite? GetResourceIcon();

    string GetLabel();

    /// <summary>The value at the current level. Empty if the building has no such value until the next level.</summary>
    string GetFormattedValue();

    /// <summary>The value at the next level. Empty if there is no next level.</summary>
    string GetFormattedUpgradeValue();

    /// <summary>The value while a temporary effect, such as a neighbour's help, lasts.</summary>
    string GetFormattedEffectValue();

    Color GetTextColor();

    /// <summary>The colour of the upgrade value and of the effect value.</summary>
    Color GetUpgradeTextColor();

    bool HasEffect();

    /// <summary>The number of seconds until the effect ends.</summary>
    int GetEffectTime();

    bool IsShowingUpgradeInfo();

    /// <summary>The tooltip that explains the row. Null if the row needs no explanation.</summary>
    ITooltipConfig? GetInfoRowTooltipConfig();
}

/// <summary>A row that shows one number of the building, such as its culture, for the current and the next level.</summary>
public abstract class BuildingInfoRow : IBuildingInfoRow
{
    [Inject] private readonly IEvolvingBuildingsDataProvider evolving = null!;
    private BuildingInfoSubject subject = null!;

    public int CityEntityId => subject.EntityId;

    public ICityEntityConfig CurrentLevelEntityConfig => subject.Current;

    public ICityEntityConfig? NextLevelEntityConfig => subject.Next;

    protected int CurrentValue => subject.IsNewAtNextLevel ? 0 : GetInternalValue(subject.Current);

    protected bool IsNewAtNextLevel => subject.IsNewAtNextLevel;

    [field: Inject] protected IResourceSpriteResolver Sprites { get; private set; } = null!;
    [field: Inject] protected ISettings Settings { get; private set; } = null!;

    private int NextValue => subject.Next is { } next ? GetInternalValue(next) : 0;

    public void Setup(BuildingInfoSubject rowSubject) => subject = rowSubject;

    public bool IsShowingUpgradeInfo() => subject.IsOnUpgradeTab;

    /// <summary>On the upgrade tab, the row is hidden for evolving buildings, because their gain is shown elsewhere.</summary>
    public virtual bool ShouldBeShown() => IsShowingUpgradeInfo()
        ? !evolving.IsEvolvingBuilding(subject.Current) && (CurrentValue != 0 || NextValue != 0 || DoesUpgradeChangeKind())
        : CurrentValue != 0;

    public virtual bool ShouldBeShownInTooltip() => ShouldBeShown();

    public virtual Template? GetMediator() => null;

    public abstract string GetLabel();

    public abstract ResourceType? GetResourceType();

    public virtual Sprite? GetResourceIcon() => GetResourceType() is { } type ? Sprites.GetSpriteForResource(type) : null;

    public virtual string GetFormattedValue() => IsNewAtNextLevel ? "" : FormatValue(CurrentValue, subject.Current);

    public virtual string GetFormattedUpgradeValue() => subject.Next is { } next ? FormatValue(NextValue, next) : "";

    public string GetFormattedEffectValue() => FormatValue(GetEffectValue(), subject.Current);

    public Color GetTextColor() => Settings.GetValueColor(IsBoosted());

    public virtual Color GetUpgradeTextColor() => Settings.GetValueColor(GetResourceType() != ResourceType.Building.TIME);

    public virtual bool HasEffect() => false;

    public virtual int GetEffectTime() => 0;

    public virtual ITooltipConfig? GetInfoRowTooltipConfig() => null;

    /// <summary>A tooltip that shows how much of a resource the city provides and needs.</summary>
    /// <param name="boost">An additional line for the tooltip, such as the bonus from an ancient wonder.</param>
    protected ITooltipConfig RequirementContext(ResourceType type, (string Label, string Amount)? boost = null) =>
        new TooltipConfig<RequirementContextTooltipParam>(
            new(type, subject.Current)
            {
                TooltipInfoRowData = boost is var (label, amount) ? [new TooltipInfoRowData(label, null, amount)] : [],
            },
            DialogConstants.RequirementContextTooltip);

    protected abstract int GetInternalValue(ICityEntityConfig config);

    protected virtual string FormatValue(int value, ICityEntityConfig config) => value.AsFormattedAmount();

    protected virtual bool IsBoosted() => false;

    protected virtual bool DoesUpgradeChangeKind() => false;

    protected virtual int GetEffectValue() => 0;
}
