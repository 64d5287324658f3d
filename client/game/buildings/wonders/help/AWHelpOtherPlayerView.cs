/*
 * Keeps the last model it received and redraws when the model changes, when it is invalidated or
 * when a phase is updated. These paths all end in Refresh, which treats a missing or uninitialized
 * model as still loading: the spinner shows and the list is empty. The first Refresh creates the
 * list adapter, and later ones only give it new data.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Game.Buildings.Wonders.Help;

/// <summary>Lists the ancient wonders of the player who is being helped, with the favourite wonder first.</summary>
public sealed class AWHelpOtherPlayerView : AbstractContent<IAWHelpOtherPlayerModel>
{
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly Template cardTemplate = null!;
    [Wired] private readonly Text infoText = null!, noWondersText = null!;
    [Wired] private readonly BlockingSpinner spinner = null!;

    private IAWHelpOtherPlayerModel? model;
    private AWHelpScrollViewAdapter? adapter;

    protected override void UpdateUIWithData(IAWHelpOtherPlayerModel data)
    {
        model = data;
        Refresh();
    }

    [Inject]
    private void Initialize(
        AwHelpOtherPlayerModelChangedSignal changed, AwHelpOtherPlayerModelInvalidatedSignal invalidated,
        PhaseUpdatedSignal phaseUpdated)
    {
        Subscribe(changed, UpdateUIWithData);
        // The payload is not needed. The model clears IsInitialized before it fires this signal,
        // so Refresh already sees it as not ready.
        Subscribe(invalidated, _ => Refresh());
        Subscribe(phaseUpdated, _ => Refresh());
    }

    private void Refresh()
    {
        // Null while the model is missing or not initialized, which keeps "still loading" apart
        // from "loaded, but without wonders".
        var ready = model is { IsInitialized: true } ? model : null;
        if (ready is null)
            spinner.Show();
        else
            spinner.Hide();
        IReadOnlyList<AWHelpCardViewData> cards = ready?.GetAncientWonders() ?? [];
        var name = ready?.GetCurrentPlayerName();
        infoText.Node.SetActive(cards.Count > 0);
        infoText.Text = this._("AncientWonderResearchHelp|%s needs your help with the Research of their Ancient Wonders", name);
        // Needs a ready model as well as an empty list. The list is also empty during loading, and
        // the text would then claim that the player has no wonders.
        noWondersText.Node.SetActive(ready is not null && cards.Count == 0);
        noWondersText.Text = this._("AncientWonderResearchHelp|%s has no Ancient Wonders", name);
        if (adapter is null)
            list.SetAdapter(adapter = new AWHelpScrollViewAdapter(cardTemplate, cards, Container));
        else
            adapter.UpdateData(cards);
    }

    private sealed class AWHelpScrollViewAdapter(Template template, IEnumerable<AWHelpCardViewData> data, Container container)
        : AbstractTemplateBasedViewAdapter<AWHelpCardViewData, AWHelpCardMediator>(template, data)
    {
        protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

        protected override void SetViewData(AWHelpCardMediator view, AWHelpCardViewData data) => view.Setup(data);
    }
}
