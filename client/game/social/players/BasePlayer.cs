/*
 * Describes a player by values that stay fixed after construction. One constructor takes ready
 * values, as NullPlayer needs; the other unpacks a server record and converts its race text.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Game.Social.Players;

public interface IBasePlayer
{
    int Id { get; }

    string? Name { get; }

    string? Avatar { get; }

    Race? Race { get; }
}

public class BasePlayer(int id, string? name, Race? race, string? avatar) : IBasePlayer
{
    public BasePlayer(BasePlayerVO vo) : this(vo.player_id, vo.name, Race.RaceForString(vo.race), vo.avatar)
    {
    }

    public int Id => id;

    public string? Name => name;

    public string? Avatar => avatar;

    public Race? Race => race;
}
