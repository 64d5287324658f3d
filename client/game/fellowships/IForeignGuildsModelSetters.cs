/*
 * Declares the writes behind IForeignGuildsModel: adding a viewed fellowship and replacing or
 * trimming the suggestions.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Fellowships;

public interface IForeignGuildsModelSetters
{
    void AddForeignGuild(GuildVO guild);

    void SetSuggestedGuilds(IEnumerable<GuildRankingVO> guilds);

    void RemoveSuggestedGuild(int guildId);
}
