/*
 * Immutable description of a unit origin; two with equal fields compare equal.
 */
namespace Tessary.Client.Game.Model.Army;

public sealed record UnitOrigin(string Id, string Name, bool IsBuilt, int OrderIndex) : IUnitOrigin;
