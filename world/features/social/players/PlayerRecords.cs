namespace Tessary.World.Features;

/// <summary>Describes players to the client.</summary>
internal static class PlayerRecords
{
    public static BasePlayerVO Short(Player player) => Fill(new BasePlayerVO(), player);

    /// <param name="turn">The turn of the player who will see the record.</param>
    public static PlayerVO Of(Turn turn, Player player) => Fill(new PlayerVO(), turn, player);

    /// <inheritdoc cref="Of"/>
    public static OtherPlayerVO WithPlace(Turn turn, Player player)
    {
        var (column, row) = turn.Players.CellOf(player);
        var record = new OtherPlayerVO { location = new ProvinceLocationVO { r = column, q = row } };
        Fill(record, turn, player);
        return record;
    }

    public static GuildInfoVO? FellowshipOf(Turn turn, Player player) =>
        turn.Players.FindFellowship(player.Fellowship) is { } fellowship
            ? new GuildInfoVO { id = fellowship.Id, name = fellowship.Name, banner = fellowship.Banner }
            : null;

    /// <summary>Fills in what all records of players have in common.</summary>
    public static T Fill<T>(T record, Player player) where T : BasePlayerVO
    {
        record.player_id = player.Id;
        record.name = player.Name;
        record.avatar = player.Portrait;
        record.race = player.Race;
        return record;
    }

    private static PlayerVO Fill(PlayerVO record, Turn turn, Player player)
    {
        Fill(record, player);
        record.score = player.Score;
        record.rank = turn.Players.RankOf(player);
        record.city_name = player.CityName;
        record.profile_text = player.ProfileText;
        record.is_guest = player.IsGuest;
        record.is_active = PlayersFeature.IsActive(player, turn.Now);
        record.guild_info = FellowshipOf(turn, player);
        return record;
    }
}
