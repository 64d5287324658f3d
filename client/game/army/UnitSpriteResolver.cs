/*
 * Finds the pictures for units, unit classes and barracks through the base resolver. Unit paths
 * are built from the asset name, class icons come from the settings, and barracks icons from a
 * fixed choice by building name.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Army;

public interface IUnitSpriteResolver
{
    Sprite? GetSpriteForUnit(IUnitConfig unit);

    Sprite? GetBigSpriteForUnit(IUnitConfig unit);

    Sprite? GetSpriteForUnitClass(UnitClass unitClass);

    Sprite? GetSmallSpriteForMilitaryEntity(string? entityBaseName);
}

public sealed class UnitSpriteResolver(IBaseSpriteResolver sprites, ISettings settings) : IUnitSpriteResolver
{
    /// <summary>
    /// An asset name of "archer" becomes "ui/units/ui_units_archer", and its big version ends in
    /// "_big".
    /// </summary>
    private const string UnitPrefix = "ui/units/ui_units_";

    public Sprite? GetSpriteForUnit(IUnitConfig unit) => sprites.GetSpriteWithErrorTracking(UnitPrefix + unit.UnitAssetName);

    public Sprite? GetBigSpriteForUnit(IUnitConfig unit) =>
        sprites.GetSpriteWithErrorTracking($"{UnitPrefix}{unit.UnitAssetName}_big");

    /// <summary>
    /// A class without a definition in the settings still goes through the lookup with error
    /// tracking.
    /// </summary>
    public Sprite? GetSpriteForUnitClass(UnitClass unitClass) =>
        sprites.GetSpriteWithErrorTracking(settings.GetUnitClassDefinition(unitClass)?.IconPath ?? "");

    /// <summary>
    /// Any name that is not listed, including null, gets the icon of the human barracks.
    /// </summary>
    public Sprite? GetSmallSpriteForMilitaryEntity(string? entityBaseName) => sprites.GetSpriteForName(entityBaseName switch
    {
        "M_Fairies_Barracks" => BarrackIcons.TRAINING_GROUNDS,
        "M_Orcs_Barracks" => BarrackIcons.MERCENARY_CAMP,
        "M_Elves_Barracks" => BarrackIcons.BARRACKS_ELVES,
        _ => BarrackIcons.BARRACKS_HUMANS,
    });
}
