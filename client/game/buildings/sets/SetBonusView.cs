using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Sets;

/// <summary>The picture of a chain link between two bonuses.</summary>
public sealed class SetBonusDivider : Component
{
    [Wired] private readonly Node dividerConnectedImage = null!, dividerDisconnectedImage = null!;

    public void Setup(bool isConnected)
    {
        dividerConnectedImage.SetActive(isConnected);
        dividerDisconnectedImage.SetActive(!isConnected);
    }
}

/// <summary>Shows the bonuses that a building gets from its set, side by side with chain links between them.</summary>
public sealed class SetBonusView : Component
{
    [Wired] private readonly Button helpButton = null!;

    [Inject] private readonly OpenDialogCommand openDialogCommand = null!;

    /// <param name="adjacencyCount">The number of bonuses, counted from the left, that are shown as reached.</param>
    public void Setup(IReadOnlyList<IResourceInfo> bonuses, int adjacencyCount)
    {
        var bonusResources = Node.GetAllInChildren<SetBonusResource>(includeInactive: true);
        var bonusDividers = Node.GetAllInChildren<SetBonusDivider>(includeInactive: true);
        if (bonuses.Count > bonusResources.Count)
            ErrorTracking.RecordException(nameof(SetBonusView), "Received more bonus resources than available in UI.");
        if (bonusDividers.Count + 1 != bonusResources.Count)
            ErrorTracking.RecordException(nameof(SetBonusView), "Number of resources and dividers doesn't match in UI.");

        foreach (var (index, slot) in bonusResources.Index())
        {
            slot.Node.SetActive(index < bonuses.Count);
            if (index < bonuses.Count)
                slot.Setup(bonuses[index], index < adjacencyCount);
        }

        foreach (var (index, divider) in bonusDividers.Index())
        {
            divider.Node.SetActive(index + 1 < bonuses.Count);
            divider.Setup(index + 1 < adjacencyCount);
        }
    }

    public void ShowHelpButton(bool enable) => helpButton.Node.SetActive(enable);

    [Callable]
    public void OpenHelpWindow() => openDialogCommand.Execute(DialogConstants.HelpGeneric, "set_buildings");
}
