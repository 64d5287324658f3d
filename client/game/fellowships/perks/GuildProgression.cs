using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Fellowships.Perks;

public sealed class GuildProgression(GuildProgressionVO vo) : IGuildProgression
{
    public IReadOnlyList<IPerk> Perks { get; } = [.. (vo.perks ?? []).Select(perk => new Perk(perk))];

    public int GuildLevel => vo.guildLevel;

    public int ResetPrice => vo.resetPrice;

    public int GuildXP => vo.guildXP;
}
