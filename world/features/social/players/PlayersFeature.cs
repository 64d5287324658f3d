using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class PlayersFeature : Feature
{
    private const int Day = 86_400;

    public override IEnumerable<StaticTables.Table> Tables => [StaticTables.Of("Avatar", Portraits.Records())];

    /// <summary>Whether the player has played in the last seven days. Computer-run players are always active.</summary>
    public static bool IsActive(Player player, long now) => Locals.IsLocal(player.Id) || now - player.LastSeen < 7 * Day;

    /// <summary>Updates what other players can see of the player.</summary>
    public override void CatchUp(Turn turn)
    {
        if (Locals.IsLocal(turn.PlayerId))
            return;
        var player = turn.Player;
        var city = turn.City;
        var account = turn.Account;
        if (player.Id == 0)
        {
            var residents = turn.Shared<Residents>().Ids;
            player.Id = account.Id;
            player.Site = 4 * residents.Count;
            residents.Add(account.Id);
        }

        player.Name = account.Name;
        player.IsGuest = account.IsGuest;
        player.Race = city.Race;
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
