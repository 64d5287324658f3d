/*
 * Describes a unit, read-only, by weight, name and asset name.
 */
namespace Tessary.Client.Game.Model.Army;

public interface IUnitConfig
{
    int UnitWeight { get; }

    string Name { get; }

    string UnitAssetName { get; }
}
