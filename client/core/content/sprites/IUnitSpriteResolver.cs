/*
 * Finds the pictures of units, in two sizes, and of unit classes and military entities; each may
 * be null.
 */
using Tessary.Client.Game.Army;

namespace Tessary.Client.Core.Content.Sprites;

public interface IUnitSpriteResolver
{
    Sprite? GetSpriteForUnit(IUnitConfig unit);

    Sprite? GetBigSpriteForUnit(IUnitConfig unit);

    Sprite? GetSpriteForUnitClass(UnitClass unitClass);

    Sprite? GetSmallSpriteForMilitaryEntity(string? entityBaseName);
}
