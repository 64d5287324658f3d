using Tessary.Api.Records;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Help;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Tests.Content;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

internal static class FellowshipSamples
{
    internal const int FELLOWSHIP = 7;

    private static readonly string[] Names = ["Aldwyn", "Maren", "Quelrith", "Tobias", "Ilyren", "Sibylle"];

    public static GuildVO Record(int ownId = 0, int ownRole = 3) => new()
    {
        id = FELLOWSHIP,
        name = "The Lantern Keepers",
        description = "We help each other every day, and nobody minds a late answer.\rTea at noon, tournaments at dusk.",
        banner = Banner(3, 0x0D44AC, 1, 0xFFC32B),
        members =
        [
            Member(ownId, "Myself", ownRole),
                .. Names.Select((name, index) => Member(1_000_000 + index, name, Math.Max(0, 2 - index))),
        ],
        invitation_allowed = true,
        member_acquisition_type = "application_only",
        rank = 12,
        points = 48_210,
        level = 4,
        applications = [new() { id = 1, player = Player(50, "Gareth"), guild_info = Info(), created_at = 1_700_000_000 }],
        invitations =
            [new() { id = 2, player = Player(51, "Maren"), invited_player = Player(52, "Lirael"), guild_info = Info(),
                created_at = 1_700_090_000 }],
    };

    [Sample]
    public static IGuild Guild() => new Guild(Record());

    [Sample]
    public static IOtherPlayerNHModel Helped(TestClient client)
    {
        client.Get<ShowOtherPlayerNHBuildingsCommand>().Execute(1_000_004);
        return client.Get<INHModelDataProvider>().GetOtherPlayerNHModel(1_000_004)!;
    }

    [Sample]
    public static IGuildMember Fellow() => new GuildMember(Member(1_000_003, "Tobias", 1));

    [Sample]
    public static IBasePlayer Neighbour() => new BasePlayer(Player(1_000_004, "Ilyren"));

    [Sample]
    public static GuildBanner Draft() => new(Banner(3, 0x0D44AC, 1, 0xFFC32B));

    [Sample("ForeignFellowship")]
    public static IGuildInfo Looked() => new GuildInfo(Info(id: 1));

    [Sample]
    public static void Joined(TestClient client)
    {
        var id = client.Get<IOwnPlayerModelDataProvider>().Id;
        client.Get<IOwnGuildManipulator>().SetInitialGuild(Record(id));
        if (client.State == GameStateId.City)
            client.World.Visit(
                id, turn => Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(FELLOWSHIP)!, Fellowship.Archmage));
        client.Get<IOwnGuildManipulator>().SetSuggestedPlayers([.. Names.Select((name, index) => new PlayerRankingVO
        {
            rank = 40 + 7 * index,
            points = 2000 - 150 * index,
            player = Player(60 + index, name),
        })]);
    }

    private static GuildExtendedInfoVO Info(int id = FELLOWSHIP, int look = 3) => new()
    {
        id = id,
        name = $"The {Names[id % 6]} Company",
        banner = Banner(1 + look % 10, GuildBannerColor.ALL_COLORS[look % 10].BackendColor, 1 + look * 3 % 10, 0xFFFFFF),
    };

    private static GuildBannerVO Banner(int shape, uint shapeColor, int symbol, uint symbolColor) => new()
    {
        shapeId = $"guildbanner{shape:00}",
        shapeColor = shapeColor,
        symbolId = $"guildicon{symbol:00}",
        symbolColor = symbolColor,
    };

    private static GuildMembershipVO Member(int id, string name, int role) => new()
    {
        role_id = role,
        rank = 10 + id % 100 * 9,
        score = 4000 - id % 100 * 300,
        hasAncientWonder = id % 2 == 0,
        player = new GuildMemberVO
        {
            player_id = id,
            name = name,
            race = "humans",
            avatar = "portraitIdHumans",
            online = id % 2 == 0
        },
    };

    private static BasePlayerVO Player(int id, string name) =>
        new() { player_id = id, name = name, race = "elves", avatar = "portraitIdQueen" };
}
