using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>One line of a building's stats. It reads the models whenever it is asked.</summary>
public interface IBuildingInfoRow
{
    bool ShouldBeShown();

    bool ShouldBeShownInTooltip();

    /// <summary>The template of a row with a view of its own; the others share that of their list.</summary>
    Template? GetMediator();

    ICityEntityConfig CurrentLevelEntityConfig { get; }

    ICityEntityConfig? NextLevelEntityConfig { get; }

    int CityEntityId { get; }

    ResourceType? GetResourceType();

    Sprite? GetResourceIcon();

    string GetLabel();

    /// <summary>Empty where the level has no such value; likewise the next level's.</summary>
    string GetFormattedValue();

    string GetFormattedUpgradeValue();

    /// <summary>The value for as long as the effect lasts.</summary>
    string GetFormattedEffectValue();

    Color GetTextColor();

    /// <summary>Also the colour of the effect's value.</summary>
    Color GetUpgradeTextColor();

    bool HasEffect();

    /// <summary>The seconds that the effect still lasts.</summary>
    int GetEffectTime();

    bool IsShowingUpgradeInfo();

    /// <summary>None for a row that needs no explaining.</summary>
    ITooltipConfig? GetInfoRowTooltipConfig();
}
