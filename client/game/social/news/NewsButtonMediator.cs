using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Hud;
using Tessary.Client.Game.Hud.Indicators;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.Social.News;

public sealed class NewsButtonMediator : AbstractHUDElement
{
    [Wired] private readonly Button newsButton = null!;
    [Wired] private readonly IndicatorMediator indicator = null!;
    [Wired] private readonly DesaturateShaderGroup newsIcon = null!;

    [Inject] private readonly INewsDataProvider news = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly ITutorialModelDataProvider tutorial = null!;

    public override int ZOrdering => 3501;

    protected override bool ShouldShowHud() => !IsWindowOpen && IsCityAtRest && !tutorial.IsTutorialCurrentlyActive;

    protected override void OnStart()
    {
        indicator.Init(IndicatorId.NEWS, IndicatorType.SYMBOL);
        newsButton.Clicked += () => openDialog.Execute(DialogConstants.NewsWindow);
        Refresh();
        base.OnStart();
    }

    protected override void OnGameStateChanged(GameStateId gameStateId) => ShowHudDependingOnState();

    protected override void OnCityModeChanged(CityActionState cityActionState) => ShowHudDependingOnState();

    protected override void OnWindowOpened(OpenedDialogData openedDialogData) => Hide();

    protected override void OnAllWindowsClosed() => ShowHudDependingOnState();

    private void Refresh()
    {
        newsButton.Interactable = news.GetAllCurrentNews().Count > 0;
        newsIcon.Desaturate(!newsButton.Interactable);
    }

    [Inject]
    private void Listen(NewsUpdatedSignal newsUpdated, TutorialFinishedSignal tutorialFinished)
    {
        Subscribe(newsUpdated, Refresh);
        Subscribe(tutorialFinished, ShowHudDependingOnState);
    }
}
