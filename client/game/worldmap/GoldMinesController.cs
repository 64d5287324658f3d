/*
 * Collects a gold mine in two stages. Collect passes the rewards to the storage popup handler,
 * whose callback plays the sound, shows the blimp, locks the mine and sends the request. The
 * mine's new state comes only with the server's answer, which goes to the map's model.
 */
using Tessary.Api.Services;
using Tessary.Client.Game.City.Views.Blimps;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.WorldMap.Map;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap;

/// <summary>Collects the coins of gold mines. Afterwards, a mine needs some time to fill again.</summary>
public sealed class GoldMinesController(
    IWorldMapModelManipulator worldMap,
    ShowResourcesBlimpCommand showBlimp,
    IResourceInfoFactory resourceInfos,
    IStoragePopupHandler storage,
    IResourceModelDataProvider resources,
    PlayCollectionSoundCommand playSound) : QuorController
{
    /// <summary>
    /// Is added to the Y coordinate of the mine's position to place the blimp.
    /// </summary>
    private const float BlimpHeight = 0.2f;

    public void Collect(IGoldMineProvince province) => storage.Collect(province.Rewards, () =>
    {
        // A double click in the confirmation popup can run this twice.
        if (!province.IsReadyToCollect)
            return;
        playSound.Execute(ResourceType.MONEY);
        RequestCollect(province);
    });

    protected override void SubscribeToBus() =>
        Subscribe<ResponseGoldMineServiceMine>(response => worldMap.UpdateProvince(response.ResponseData));

    private void RequestCollect(IGoldMineProvince province)
    {
        ShowBlimp(province);
        // Locks the mine before the request goes out. The callback below unlocks it if the request
        // is taken back.
        province.IsLocked = true;
        // The names are swapped on purpose, because the server calls the column r: cell 5/2 is
        // sent as r = 5 and q = 2.
        SendOrTakeBack(
            new RequestGoldMineServiceMine(r: province.CellPosition.Q, q: province.CellPosition.R),
            () => province.IsLocked = false);
    }

    /// <summary>
    /// Shows the rewards as they are after the storage cap, which can be less than the mine holds.
    /// </summary>
    private void ShowBlimp(IGoldMineProvince province) => showBlimp.Execute(new WorldSpaceResourcesBlimp(
        province.Position + new Vector2(0, BlimpHeight),
        resourceInfos.CreateResourceInfoListForResources(resources.GetActualResourcesAfterCap(province.Rewards))));
}
