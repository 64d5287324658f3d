using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Buildings.Evolving;

/// <summary>Buildings that can be fed. Whether one is such a building follows from the effects alone.</summary>
public interface IPetBuildingsDataProvider
{
    /// <summary>None for a building that is no pet.</summary>
    IEffectConfig? GetPetFeedingEffect(ICityEntityConfig config);

    bool IsPetBuilding(ICityEntityConfig config);

    /// <summary>Whether this very building has been fed.</summary>
    bool HasActivePetFeedingEffect(ICityEntity entity);

    /// <summary>Its name and its stage.</summary>
    string GetPetBuildingStageHeader(ICityEntityConfig config);

    string GetPetEffectDuration(IEffectConfig effect);

    IReadOnlyList<TooltipInfoRowData> GetPetEffectTooltipRows(IEffectConfig effect, ICityEntityConfig config);

    string GetFormattedPetEffectMetadata(ICityEntityConfig config, IEffectConfig effect, IEffectMetaData metadata);
}
