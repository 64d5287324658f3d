/*
 * Adds the full-storage dialogs to DialogConstants, as pairs of a popup and its content, all
 * opened with a city entity. The namespace differs from the folder because the parts of a partial
 * class must share one.
 */
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<ICityEntity> FullStoragePopup = Dialog<ICityEntity>.CreateModal("StorageFullPopup");
    public static readonly Dialog<ICityEntity> FullStoragePopupContent =
        Dialog<ICityEntity>.CreateModal("StorageFullPopup_content");
    public static readonly Dialog<ICityEntity> FullStorageSellBuildingPopup =
        Dialog<ICityEntity>.CreateModal("StorageFullSellBuildingPopup");
    public static readonly Dialog<ICityEntity> FullStorageSellBuildingPopupContent =
        Dialog<ICityEntity>.CreateModal("StorageFullSellBuildingPopup_content");
}
