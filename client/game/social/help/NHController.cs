/*
 * Carries out the neighbourly help commands by updating the local model and sending requests to
 * the backend. Showing a player's buildings marks that player as active and asks for the data; the
 * reply fills the model through Setup. Giving help sends the requests, then clears the active id,
 * announces the help and drops the model, in that order. It also opens the chest when a treasure
 * from helping appears.
 */
using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City.Treasures;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Map;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.Social.Help;

public sealed class NHController(
    INHModelSetter setter, INHModelDataProvider model, IOwnGuildDataProvider ownGuild, IWorldMapDataProvider worldMap,
    PlayCollectionSoundCommand playSound, NHWasGivenSignal.Trigger wasGiven, IOwnPlayerModelDataProvider ownPlayer,
    UpdateProvinceCommand updateProvince,
    TreasureSpawnedSignal treasureSpawned, OpenTreasureCommand openTreasure, OpenDialogCommand openDialog) : QuorController
{
    /// <summary>
    /// Written to the province and the guild member right after helping, so both have a cooldown
    /// before the backend answers.
    /// </summary>
    private const int INITIAL_REMAINING_TIME = 82_800;

    public void ShowOtherPlayerNeighbourlyHelpBuildings(int playerId)
    {
        // Setting the id fires the model's change signal, and so does adding a model. For a player
        // without a model, the window can open only on the second signal, when there is something
        // to show. IsInitialized is reset so that the data counts as outstanding until the reply.
        setter.ActiveOtherPlayerNHPlayerId = playerId;
        (model.GetOtherPlayerNHModel(playerId) ?? setter.AddOtherPlayerNHModel(playerId)).IsInitialized = false;
        MessageBus.SendBackendMessage(new RequestOtherPlayerServiceGetNeighbourlyHelpBuildings(playerId));
    }

    public void GiveNeighbourlyHelp(int buildingEntityId, int otherPlayerId)
    {
        // The building's type is needed to name the effect, so a missing model and an unknown
        // building id both stop here, before anything is sent.
        if (model.GetOtherPlayerNHModel(otherPlayerId)?.GetBuildingForEntityId(buildingEntityId) is not { } building)
        {
            Log.Warning(
                $"Cannot give NH to player with id: {otherPlayerId} because no data about buildings is available from backend.");
            return;
        }

        List<ServerRequest> requests =
        [
            new RequestNeighbourlyHelpServicePerformHelp(
                EffectActionName.GetNHEffectForBuildingType(building.Type).Name, building.EntityId, otherPlayerId),
        ];
        if (worldMap.GetPlayerProvince(otherPlayerId) is { } province)
        {
            province.ProvincePlayerInformation?.RemainingTime = INITIAL_REMAINING_TIME;
            updateProvince.Execute(province);
            // A virtual area is not fetched again.
            if (worldMap.GetWorldAreaForProvince(province.CellPosition) is not VirtualWorldMapArea and var area)
                requests.Add(new RequestWorldMapServiceFetchAreas([area.Id]));
        }

        requests.Add(new RequestNotificationServiceGetAllNotifications());
        // Does nothing if the helped player is not found in the player's own guild.
        ownGuild.GetGuildMember(otherPlayerId)?.SetNeighbourlyHelpCooldown(INITIAL_REMAINING_TIME);
        playSound.Execute(ResourceType.MONEY);
        MessageBus.SendBackendMessage([.. requests]);
        // Clearing the id makes NHViewController close the window.
        setter.ActiveOtherPlayerNHPlayerId = null;
        // Must come before the removal, because ShowReward still reads the rewards from this
        // player's model.
        wasGiven.Fire(otherPlayerId);
        setter.RemoveOtherPlayerNHModel(otherPlayerId);
    }

    public void CollectNHReward(int entityId) =>
        MessageBus.SendBackendMessage(new RequestNeighbourlyHelpServicePickup([entityId]));

    public void UpdateEntityCultureEffect() =>
        MessageBus.SendBackendMessage(new RequestNeighbourlyHelpServiceUpdateEntityCultureEffect(ownPlayer.Id));

    protected override void SubscribeToBus()
    {
        // A reply for a player whose model has been removed meanwhile is dropped.
        Subscribe<ResponseOtherPlayerServiceGetNeighbourlyHelpBuildings>(
            reply => model.GetOtherPlayerNHModel(reply.ResponseData.player.player_id)?.Setup(reply.ResponseData));
        Subscribe(treasureSpawned, type =>
        {
            // Other treasure types are ignored here. The dialog opens from the callback, once the
            // rewards are known.
            if (type == TreasureHuntType.NEIGHBOURLY_HELP)
                openTreasure.Execute(type, rewards => openDialog.Execute(DialogConstants.NeighbourlyHelpChestReward, rewards));
        });
    }
}
