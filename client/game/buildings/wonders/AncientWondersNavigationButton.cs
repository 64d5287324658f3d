/*
 * Opens the dialog with all ancient wonders from the navigation bar. The button shows only in the
 * city's button group and only once the feature is unlocked.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Hud.Navigation;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Buildings.Wonders;

public sealed class AncientWondersNavigationButton : NavigationButton
{
    [Inject] private readonly IAncientWondersDataProvider wonders = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override void OnNavigationButtonClicked() => openDialog.Execute(DialogConstants.AllAncientWonders);

    protected override bool ShouldShowButton(ButtonGroup buttonGroup) =>
        buttonGroup == ButtonGroup.City && wonders.IsFeatureUnlocked();

    /// <summary>
    /// The unlock state can change while the button exists, so visibility is checked again whenever
    /// the features are updated.
    /// </summary>
    [Inject]
    private void Initialize(FeaturesUpdatedSignal featuresUpdated) => Subscribe(featuresUpdated, UpdateVisibility);
}
