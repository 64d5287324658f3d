using Tessary.Api.Records;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Fellowships;

/// <summary>The fellowships that the player has looked at since the login, and suggested fellowships.</summary>
public interface IForeignGuildsModel
{
    IReadOnlyList<GuildRanking> SuggestedGuilds { get; }

    bool HasSuggestedGuilds { get; }

    IGuild? GetForeignGuild(int id);
}

/// <inheritdoc/>
public interface IForeignGuildsDataProvider : IForeignGuildsModel;

public interface IForeignGuildsModelSetters
{
    void AddForeignGuild(GuildVO guild);

    void SetSuggestedGuilds(IEnumerable<GuildRankingVO> guilds);

    void RemoveSuggestedGuild(int guildId);
}

public sealed class ForeignGuildsModel(
    ForeignGuildsUpdatedSignal.Trigger updated, SuggestedGuildsChangedSignal.Trigger suggestionsChanged)
    : InvalidatableModel, IForeignGuildsDataProvider, IForeignGuildsModelSetters
{
    private readonly List<GuildRanking> suggestedGuilds = [];
    private readonly Dictionary<int, IGuild> guildsById = [];

    public IReadOnlyList<GuildRanking> SuggestedGuilds => suggestedGuilds;

    public bool HasSuggestedGuilds => suggestedGuilds.Count > 0;

    public IGuild? GetForeignGuild(int id) => guildsById.GetValueOrDefault(id);

    public void AddForeignGuild(GuildVO guild) => updated.Fire(guildsById[guild.id] = new Guild(guild));

    public void SetSuggestedGuilds(IEnumerable<GuildRankingVO> guilds)
    {
        suggestedGuilds.Clear();
        suggestedGuilds.AddRange(guilds.Select(guild => new GuildRanking(guild)));
        suggestionsChanged.Fire(suggestedGuilds);
    }

    public void RemoveSuggestedGuild(int guildId)
    {
        if (suggestedGuilds.RemoveAll(guild => guild.GuildInfo.Id == guildId) > 0)
            suggestionsChanged.Fire(suggestedGuilds);
    }

    public override void Invalidate()
    {
        suggestedGuilds.Clear();
        guildsById.Clear();
    }
}
