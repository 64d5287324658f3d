/*
 * Gives a player's province its own type, without adding members to IWorldMapProvince.
 */
namespace Tessary.Client.Game.WorldMap;

public interface IPlayerProvince : IWorldMapProvince;
