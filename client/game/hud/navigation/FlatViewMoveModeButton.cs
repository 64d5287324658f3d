using Tessary.Client.Game.City.Views.Flat;

namespace Tessary.Client.Game.Hud.Navigation;

/// <summary>Switches between the buildings and their footprints while the city is being edited.</summary>
public sealed class FlatViewMoveModeButton : NavigationButton
{
    [Wired] private readonly Text label = null!;
    [Wired] private readonly Sprite flatModeSprite = null!, fullModeSprite = null!;

    [Inject] private readonly ToggleFlatViewCommand toggleFlatView = null!;

    protected override void OnNavigationButtonClicked() => toggleFlatView.Execute();

    protected override bool ShouldShowButton(ButtonGroup buttonGroup) => buttonGroup.ContainsFlag(ButtonGroup.FlatView);

    [Inject]
    private void Initialize(CityDisplayChangedSignal displayChanged, ICityDisplayModelDataProvider display)
    {
        Subscribe(displayChanged, Refresh);
        Refresh();

        void Refresh()
        {
            SetButtonImage(display.IsInFullView() ? flatModeSprite : fullModeSprite);
            label.Text = display.IsInFullView() ? this._("MOVEMODE|Hide Buildings") : this._("MOVEMODE|Show Buildings");
        }
    }
}
