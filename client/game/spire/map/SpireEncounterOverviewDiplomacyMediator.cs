/*
 * Shows the goods a negotiation can cost and starts it from the encounter window. Negotiate
 * disables the button and requests the data; when data for this encounter arrives, the
 * DiplomacyScreen opens. The button works again once that screen closes or the request is refused
 * or lost.
 */
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Spire.Negotiation;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire.Map;

public sealed class SpireEncounterOverviewDiplomacyMediator : SceneObjectWithSignalSubscriber
{
    private const int BREAK_ROW_THRESHOLD = 4;

    [Wired] private readonly ButtonComponent diplomacyButton = null!;
    [Wired] private readonly ResourceContainerView resources = null!;
    [Wired] private readonly GridLayoutGroup grid = null!;

    [Inject] private readonly IResourceInfoDataProvider resourceInfos = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly SpireGetDiplomacyDataCommand getDiplomacyData = null!;
    [Inject] private readonly IDiplomacyDataProvider diplomacy = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private ISpireEncounter encounter = null!;
    private bool isWaiting;

    public void Setup(ISpireEncounter spireEncounter)
    {
        encounter = spireEncounter;
        var goods = spireEncounter.DiplomacyCostOptions;
        // The Boosted colour marks a discount; without one, null is passed.
        resources.SetResourceInfos(
            resourceInfos.GetResourceInfos(goods, spireEncounter.HasDiscount ? settings.GetFontColors()?.Boosted : null));
        // Up to 4 goods fit one row of 4 columns. More are split over two rows, with the half
        // rounded up: 5 goods give 3 columns, 9 give 5.
        grid.Columns = goods.Count > BREAK_ROW_THRESHOLD ? (int)MathF.Ceiling(goods.Count * 0.5f) : BREAK_ROW_THRESHOLD;
        diplomacyButton.OverwriteOnClickListener(Negotiate);
    }

    public void EnableDiplomacyButton()
    {
        // Data that arrives after a refused or lost request therefore opens nothing.
        isWaiting = false;
        diplomacyButton.SetButtonActive(true);
    }

    [Inject]
    private void Initialize(DiplomacyDataChangedSignal dataChanged, DialogClosedSignal dialogClosed)
    {
        // Ignores data that this window did not ask for.
        Subscribe(dataChanged, () =>
        {
            // While isWaiting is false the encounter is not read, so a signal before Setup does
            // not touch the null field.
            if (!isWaiting || diplomacy.CurrentSpireDiplomacyData?.PointId != encounter.Index)
                return;
            // Cleared first, so that a further data change does not open the screen twice.
            isWaiting = false;
            openDialog.Execute(DialogConstants.DiplomacyScreen, encounter, closeGroup: DialogCloseGroup.SPIRE_DIPLOMACY);
        });
        Subscribe(dialogClosed, closed =>
        {
            if (closed.Dialog == DialogConstants.DiplomacyScreen)
                EnableDiplomacyButton();
        });
    }

    private void Negotiate()
    {
        // Set before the request, so that an answer arriving during the call is still accepted.
        isWaiting = true;
        diplomacyButton.SetButtonActive(false);
        RequestOwners.Current.Attempt(
            () => getDiplomacyData.Execute(encounter.Index), onRefused: EnableDiplomacyButton, onLost: EnableDiplomacyButton);
    }
}
