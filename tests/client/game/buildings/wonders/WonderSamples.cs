/*
 * Supplies example wonders to the windows that show them, without a world behind them. The methods
 * first put a phase or a neighbour into the client's models and then return the entity,
 * configuration or player that a window takes as its parameter. Everything concerns one wonder at
 * level 1, so phase, map entity and configuration must keep the same base name.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.Buildings.Wonders.Help;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class WonderSamples
{
    /// <summary>
    /// Phases carry this bare name, while configuration ids add the level, as in "W_All_Beacon_1".
    /// </summary>
    private const string Beacon = "W_All_Beacon";
    private const int Local = 1_000_001;

    [Sample("City_building_ancient_wonder", "AncientWonderLevels", "AncientWonderKpSpending")]
    public static ICityEntity Wonder(TestClient client)
    {
        client.Get<IAncientWondersModelSetter>().AddPhases([Research(0)]);
        return new FakeCityEntity(Config(client), new GridPosition(0, 0));
    }

    [Sample("AncientWonderRuneInsertion")]
    public static ICityEntityConfig Runes(TestClient client)
    {
        // The mask 0b1011 sets bits 0, 1 and 3 and leaves a gap at bit 2.
        client.Get<IAncientWondersModelSetter>()
            .AddPhases([new RunesPhaseVO { entityBaseName = Beacon, runesMask = 0b1011, resourceId = "w_all_beacon_shards" }]);
        return Config(client);
    }

    [Sample("City_building_other_ancient_wonder")]
    public static ICityEntityConfig Helped(TestClient client)
    {
        // Called for its effect on the help model; the returned neighbour is not needed here.
        Neighbour(client);
        return Config(client);
    }

    [Sample]
    public static IAWHelpOtherPlayerModel Neighbour(TestClient client)
    {
        // Must come before the current player is read, because the result is used without a check
        // for null.
        client.Get<IAWHelpModelManipulator>().ActivateHelpingOption();
        var neighbour = client.Get<IAWHelpModelDataProvider>().GetCurrentPlayer()!;
        // The player's id stands both in the player record and in the phase, and the map entity
        // has the base name of that phase. Change them together.
        neighbour.UpdateData(new OtherPlayerAncientWondersVO
        {
            playerInfo = new BasePlayerVO { player_id = Local, name = "Aldwyn" },
            cityMapEntities = [new() { id = 9, cityentity_id = $"{Beacon}_1", state = new IdleVO() }],
            ancientWonderPhases = [Research(Local)],
        });
        return neighbour;
    }

    private static ICityEntityConfig Config(TestClient client) =>
        client.Get<ICityEntityConfigsModelDataProvider>().GetCityEntityConfigForEntityId($"{Beacon}_1")!;

    /// <summary>
    /// The contributions of 15 and 30 add up to the 45 invested points, out of 120 required. The
    /// rows cover a contributor without a reward, one with a reward, and a ranked reward that
    /// nobody holds yet.
    /// </summary>
    private static ResearchPhaseVO Research(int player) => new()
    {
        entityBaseName = Beacon,
        playerId = player,
        resourceId = "w_all_beacon_shards",
        requiredKnowledgePoints = 120,
        investedKnowledgePoints = 45,
        receiverKpLimit = -1,
        isFavourite = true,
        contributions =
        [
            new() { rank = -1, player = new() { name = "Maren" }, knowledgePoints = 15 },
            new() { rank = 1, player = new() { name = "Aldwyn" }, knowledgePoints = 30,
                reward = new() { icon = "gold", rewards = [] } },
            new() { rank = 2, reward = new() { icon = "silver", rewards = [] } },
        ],
    };
}
