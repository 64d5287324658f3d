/*
 * Displays an IOtherPlayerNHModel in one of three states: waiting for the backend, nothing to
 * help, or buildings to choose from. UpdateUIWithData stores the model and draws it at once, often
 * before the reply has come. When the reply fills the model, its change signal triggers Refresh
 * again.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.Social.Help;

/// <summary>Shows up to three buildings of another player. The player can help one of them.</summary>
public sealed class OtherPlayerNHView : AbstractContent<IOtherPlayerNHModel>
{
    [Wired] private readonly Text invitationText = null!, cityNameText = null!, noOptionText = null!, experienceText = null!;
    [Wired] private readonly Node optionsContainer = null!, experienceRow = null!;
    [Wired] private readonly BlockingSpinner spinner = null!;
    [Wired] private readonly ButtonComponent visitButton = null!;
    [Wired] private readonly List<OtherPlayerNHBuildingView> buildings = null!;

    [Inject] private readonly VisitCityCommand visitCity = null!;

    /// <summary>
    /// Null until the first data arrives; Refresh treats that like a model still waiting for its
    /// reply.
    /// </summary>
    private IOtherPlayerNHModel? shown;

    protected override void UpdateUIWithData(IOtherPlayerNHModel data)
    {
        shown = data;
        visitButton.OverwriteOnClickListener(() =>
        {
            if (data.Player is { } player)
                visitCity.Execute(player);
        });
        Refresh();
    }

    [Inject]
    private void Initialize(OtherPlayerNHModelChangedSignal changed) => Subscribe(changed, model =>
    {
        // The signal is shared by the models of all players, so changes to any but the one on
        // display are ignored.
        if (model == shown)
            Refresh();
    });

    private void Refresh()
    {
        // While waiting, both this and the "no option" check are false, so neither the buildings
        // nor that text shows next to the spinner.
        var isAvailable = shown is { IsInitialized: true, IsNHAvailable: true };
        invitationText.Node.SetActive(isAvailable);
        cityNameText.Node.SetActive(isAvailable);
        optionsContainer.SetActive(isAvailable);
        noOptionText.Node.SetActive(shown is { IsInitialized: true, IsNHAvailable: false });
        visitButton.Node.SetActive(visitCity.IsBound && shown is { IsInitialized: true });
        if (shown is not { IsInitialized: true, Player: { } player })
        {
            spinner.Show();
            return;
        }

        spinner.Hide();
        invitationText.Text = string.Format(this._("MOBILE_168|{0} needs your help in their city"), player.Name);
        cityNameText.Text = player.CityName ?? "";
        experienceRow.SetActive(isAvailable && shown.FellowshipXPReward > 0);
        experienceText.Text = $"+{shown.FellowshipXPReward}";
        foreach (var (index, view) in buildings.Index())
        {
            // The model accepts indexes 0 to 2. A fourth wired view would log an error and repeat
            // the third building, as the index is clamped. With two buildings, index 2 gives null
            // and hides its view.
            var building = shown.GetBuildingForIndex(index);
            view.Node.SetActive(building is not null);
            if (building is not null)
                view.SetBuilding(building, shown.Rewards);
        }
    }
}
