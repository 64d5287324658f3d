/*
 * Extends the general building configuration with a coin bonus, read once from the server's
 * record.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Configs;

public sealed class TownHallConfig(CityEntityVO vo) : CityEntityConfig(vo)
{
    public int CoinsBonus { get; } = vo.coins_bonus;
}
