using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Fellowships;

/// <summary>The fellowships that the player has looked at since the login, and those that might suit.</summary>
public interface IForeignGuildsModel
{
    IReadOnlyList<GuildRanking> SuggestedGuilds { get; }

    bool HasSuggestedGuilds { get; }

    IGuild? GetForeignGuild(int id);
}

/// <inheritdoc/>
public interface IForeignGuildsDataProvider : IForeignGuildsModel;
