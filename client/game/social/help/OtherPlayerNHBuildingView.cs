/*
 * Shows one building that can be helped, with the effect that help would have, and wires its
 * button. SetBuilding is called by OtherPlayerNHView on each refresh. A click passes the rewards
 * to the storage popup handler, and the help command runs only from the callback given to it.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Social.Help;

public sealed class OtherPlayerNHBuildingView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Image buildingImage = null!, resourceIcon = null!;
    [Wired] private readonly Text buildingNameText = null!, effectText = null!;
    [Wired] private readonly ButtonComponent helpButton = null!;

    [Inject] private readonly ICityEntityConfigsModelDataProvider configs = null!;
    [Inject] private readonly ICityEntityTemplateResolver buildings = null!;
    [Inject] private readonly IResourceSpriteResolver resources = null!;
    [Inject] private readonly INHModelDataProvider model = null!;
    [Inject] private readonly IStoragePopupHandler storage = null!;
    [Inject] private readonly GiveNHCommand giveHelp = null!;

    public void SetBuilding(NHBuildingModel building, ResourceCollection rewards)
    {
        if (configs.GetCityEntityConfigForEntityId(building.EntityConfigId, building.Stage) is not { } config)
            return;
        buildingNameText.Text = config.Name;
        buildingImage.Sprite = buildings.GetStaticImageForCityEntity(config);
        // Each building type gets an icon and a text for what the owner gains, not for the
        // helper's reward. Types other than these two count as culture buildings.
        var (resource, effect) = building.Type switch
        {
            "main_building" => (ResourceType.MONEY, "NH|Coins for their treasury"),
            "worker_hut" => (ResourceType.GetResourceTypeForString("time")!, "NH|Faster builders"),
            _ => (ResourceType.CULTURE, "NH|More culture for a while"),
        };
        resourceIcon.Sprite = resources.GetSpriteForResource(resource);
        effectText.Text = this._(effect);
        // Overwriting the listener keeps repeated refreshes from stacking up handlers.
        helpButton.OverwriteOnClickListener(() => storage.Collect(rewards, () =>
        {
            // The id is read when the callback runs, so nothing is sent if the active player has
            // been cleared by then.
            if (model.ActiveOtherPlayerNHPlayerId is { } playerId)
                giveHelp.Execute(building.EntityId, playerId);
        }));
    }
}
