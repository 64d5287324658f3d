/*
 * Plain immutable data about a training building; two origins with equal values compare as equal.
 */
namespace Tessary.Client.Game.Army;

public sealed record UnitOrigin(string Id, string Name, bool IsBuilt, int OrderIndex) : IUnitOrigin;
