namespace Tessary.World.Features;

/// <summary>Players as the client is told of them.</summary>
internal static class PlayerRecords
{
    public static BasePlayerVO Short(Player player) => Fill(new BasePlayerVO(), player);

    /// <param name="turn">Who is told.</param>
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

    /// <summary>Fills in what every record of a player begins with.</summary>
    public static T Fill<T>(T record, Player player) where T : BasePlayerVO
    {
        (record.player_id, record.name, record.avatar, record.race) = (player.Id, player.Name, player.Portrait, player.Race);
        return record;
    }

    private static PlayerVO Fill(PlayerVO record, Turn turn, Player player)
    {
        Fill(record, player);
        (record.score, record.rank) = (player.Score, turn.Players.RankOf(player));
        (record.city_name, record.profile_text) = (player.CityName, player.ProfileText);
        (record.is_guest, record.is_active) = (player.IsGuest, PlayersFeature.IsActive(player, turn.Now));
        record.guild_info = FellowshipOf(turn, player);
        return record;
    }
}
