/*
 * Presents the owner of a province from a server record. The player, the fellowship and the help
 * countdown are created once, while the remaining values are read from the record on demand.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Countdown = Tessary.Client.Core.Frame.Timing.RemainingTime;

namespace Tessary.Client.Game.Social.Players;

public sealed class ProvincePlayerProvinceInformation(PlayerProvinceVO vo) : IProvincePlayerInformation
{
    private Countdown helpAgain = Countdown.CreateRemainingTimeFor(vo.cool_down);

    public IBasePlayer Player { get; } = new BasePlayer(vo.player_id, vo.name, Race.RaceForString(vo.race), "");

    public bool IsKnown => vo.known;

    /// <summary>
    /// A chapter of 0 in the record gives 1.
    /// </summary>
    public int Level => Math.Max(vo.technology_section, 1);

    public IGuildInfo? GuildInfo { get; } = vo.guild_info is null ? null : new GuildInfo(vo.guild_info);

    public int RemainingTime
    {
        // Falls as time passes; setting 60 starts a new countdown of 60 seconds.
        get => helpAgain.GetRemainingWholeSeconds();
        set => helpAgain = Countdown.CreateRemainingTimeFor(value);
    }

    public bool HasGuild => GuildInfo is not null;

    public bool HasAncientWonder => vo.hasAncientWonder;
}
