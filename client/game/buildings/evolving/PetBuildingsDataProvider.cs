/*
 * Recognises pets by their effects and prepares texts and tooltip rows about feeding.
 * IsPetBuilding and HasActivePetFeedingEffect both rest on GetPetFeedingEffect and take null to
 * mean that the building is not a pet. The methods for duration and tooltips use the effect that
 * the caller passes in, without checking that it comes from feeding.
 */
using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Buildings.Evolving;

/// <summary>Looks up pets. A pet is a building that the player can feed.</summary>
public interface IPetBuildingsDataProvider
{
    /// <summary>Returns the effect of feeding the building. Null if the building is not a pet.</summary>
    IEffectConfig? GetPetFeedingEffect(ICityEntityConfig config);

    bool IsPetBuilding(ICityEntityConfig config);

    /// <summary>Whether the effect of feeding this building is still active.</summary>
    bool HasActivePetFeedingEffect(ICityEntity entity);

    /// <summary>Returns the name and the stage of the building.</summary>
    string GetPetBuildingStageHeader(ICityEntityConfig config);

    string GetPetEffectDuration(IEffectConfig effect);

    IReadOnlyList<TooltipInfoRowData> GetPetEffectTooltipRows(IEffectConfig effect, ICityEntityConfig config);

    string GetFormattedPetEffectMetadata(ICityEntityConfig config, IEffectConfig effect, IEffectMetaData metadata);
}

public sealed class PetBuildingsDataProvider(
    IEffectConfigModelDataProvider configs, IEffectSpriteResolver sprites, IEffectConfigTooltipModelDataProvider tooltips,
    IEffectsModelDataProvider effects) : IPetBuildingsDataProvider
{
    /// <summary>
    /// The proxy shows which kind of effect the building has; the effect itself is then resolved
    /// from the proxy's id. Both lookups use the base name, so the building's stage plays no part.
    /// </summary>
    public IEffectConfig? GetPetFeedingEffect(ICityEntityConfig config) =>
        configs.GetProxyEffectConfig(config.BaseEntityName) is { } proxy && proxy.EffectName == EffectActionName.PET_FOOD
            ? configs.ResolveProxyEffectConfig(proxy.Id, config.BaseEntityName)
            : null;

    public bool IsPetBuilding(ICityEntityConfig config) => GetPetFeedingEffect(config) is not null;

    /// <summary>
    /// The effect is found by the building's base name, but whether it is active is checked for
    /// this entity's id, so two pets of the same kind can differ.
    /// </summary>
    public bool HasActivePetFeedingEffect(ICityEntity entity) =>
        GetPetFeedingEffect(entity.CityEntityConfig) is { } effect && effects.HasEffectOnEntity(effect.EffectName, entity.Id);

    /// <summary>
    /// A building called Fox at stage 3 gives "Fox - Stage 3" in English.
    /// </summary>
    public string GetPetBuildingStageHeader(ICityEntityConfig config) =>
        $"{config.Name} - {this._("EVOLUTION|Stage %d", config.EvolveStage)}";

    public string GetPetEffectDuration(IEffectConfig effect) => TimeFormatting.GetRunningTimeDisplay(effect.Duration);

    /// <summary>
    /// Puts the value before the title, such as "10 Coins". An effect without a tooltip gives an
    /// empty list.
    /// </summary>
    public IReadOnlyList<TooltipInfoRowData> GetPetEffectTooltipRows(IEffectConfig effect, ICityEntityConfig config) =>
    [
        .. from row in tooltips.GetEffectConfigTooltip(effect.Id)?.Rows ?? []
           select new TooltipInfoRowData(
               $"{tooltips.GetValue(row, effect.Id, config)} {row.Title}", sprites.GetSpriteForEffectMetaData(row.IconId), null),
    ];

    /// <summary>
    /// Wraps the metadata in a tooltip row, because GetValue takes a row. The text is thus formed
    /// in the same way as in GetPetEffectTooltipRows.
    /// </summary>
    public string GetFormattedPetEffectMetadata(ICityEntityConfig config, IEffectConfig effect, IEffectMetaData metadata) =>
        tooltips.GetValue(new EffectConfigMetadataTooltipRow(metadata), effect.Id, config);
}
