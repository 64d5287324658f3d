/*
 * Runs the news button in the city, which opens the news window. Refresh works out the button's
 * state from the current news and the tutorial, and runs again when either reports a change
 * through its signal.
 */
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Hud;
using Tessary.Client.Game.Hud.Indicators;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.Social.News;

public sealed class NewsButtonMediator : AbstractCityButtonsMediator
{
    [Wired] private readonly Button newsButton = null!;
    [Wired] private readonly IndicatorMediator indicator = null!;
    [Wired] private readonly DesaturateShaderGroup newsIcon = null!;

    [Inject] private readonly INewsDataProvider news = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly ITutorialModelDataProvider tutorial = null!;

    public override int ZOrdering => 4500;

    protected override bool ShouldShowHud() => IsCityAtRest;

    protected override void OnStart()
    {
        newsButton.Clicked += () => openDialog.Execute(DialogConstants.NewsWindow);
        base.OnStart();
    }

    protected override void Refresh()
    {
        var isLearning = tutorial.IsTutorialCurrentlyActive;
        // During a tutorial the indicator gets no id, so it does not point to news that the player
        // cannot open then.
        indicator.Init(isLearning ? null : IndicatorId.NEWS, IndicatorType.SYMBOL);
        newsButton.Interactable = !isLearning && news.GetAllCurrentNews().Count > 0;
        // Has to follow the assignment above, because it reads the new state back to grey out the
        // icon.
        newsIcon.Desaturate(!newsButton.Interactable);
        base.Refresh();
    }

    [Inject]
    private void Listen(NewsUpdatedSignal newsUpdated, TutorialFinishedSignal tutorialFinished)
    {
        Subscribe(newsUpdated, Refresh);
        // Without this, a button disabled during the tutorial could stay so until the news is next
        // updated.
        Subscribe(tutorialFinished, Refresh);
    }
}
