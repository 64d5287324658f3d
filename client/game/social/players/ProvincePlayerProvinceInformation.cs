using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Game.Social.Players;

public sealed class ProvincePlayerProvinceInformation(PlayerProvinceVO vo) : IProvincePlayerInformation
{
    public IBasePlayer Player { get; } = new BasePlayer(vo.player_id, vo.name, Race.RaceForString(vo.race), "");

    public bool IsKnown => vo.known;

    public int Level => Math.Max(vo.technology_section, 1);

    public IGuildInfo? GuildInfo { get; } = vo.guild_info is null ? null : new GuildInfo(vo.guild_info);

    public int RemainingTime { get; set; } = vo.cool_down;

    public bool HasGuild => GuildInfo is not null;

    public bool HasAncientWonder => vo.hasAncientWonder;
}
