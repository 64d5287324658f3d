using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class PlayersFeature : Feature
{
    private const int Day = 86_400;

    public override IEnumerable<StaticTables.Table> Tables => [StaticTables.Of("Avatar", Portraits.Records())];

    /// <summary>Whoever the world plays always is.</summary>
    public static bool IsActive(Player player, long now) => Locals.IsLocal(player.Id) || now - player.LastSeen < 7 * Day;

    /// <summary>Keeps what others may know of the player.</summary>
    public override void CatchUp(Turn turn)
    {
        if (Locals.IsLocal(turn.PlayerId))
            return;
        var (player, city, account) = (turn.Player, turn.City, turn.Account);
        if (player.Id == 0)
        {
            var residents = turn.Shared<Residents>().Ids;
            (player.Id, player.Site) = (account.Id, 4 * residents.Count);
            residents.Add(account.Id);
        }

        (player.Name, player.IsGuest, player.Race) = (account.Name, account.IsGuest, city.Race);
        if (turn.Sid != "")
            player.LastSeen = turn.Now - turn.Now % Day;
        player.Chapter = Research.ChapterOf(city);
        player.Score = Scores.Of(city).Values.Sum();
        player.HasWonder = city.Buildings.Exists(building => building.Blueprint.Role == Role.Wonder);
        if (player.Portrait == "")
            player.Portrait = Portraits.Of(city.People);
        if (player.CityName == "")
            player.CityName = city.People.Pick("Hearthford", "Silverbough");
    }
}
