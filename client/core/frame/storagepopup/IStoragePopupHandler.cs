using Tessary.Client.Game.Resources;

namespace Tessary.Client.Core.Frame.StoragePopup;

public interface IStoragePopupHandler
{
    /// <summary>Confirms at once if all of it fits into the storage; otherwise asks the player first.</summary>
    void Collect(ResourceCollection resourcesToCollect, Action onConfirm, Action? onCancel = null);
}
