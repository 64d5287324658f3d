using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Model.Effects;

namespace Tessary.Client.Game.Trade.Pets;

[Unbuilt]
public interface IPetBuildingsDataProvider
{
    bool IsPetBuilding(ICityEntityConfig config);

    /// <summary>Its name and its stage.</summary>
    string GetPetBuildingStageHeader(ICityEntityConfig config);

    /// <summary>None for a building that is no pet.</summary>
    IEffectConfig? GetPetFeedingEffect(ICityEntityConfig config);

    string GetPetEffectDuration(IEffectConfig effect);

    IReadOnlyList<TooltipInfoRowData> GetPetEffectTooltipRows(IEffectConfig effect, ICityEntityConfig config);
}
