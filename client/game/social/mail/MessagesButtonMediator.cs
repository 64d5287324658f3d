using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Hud;
using Tessary.Client.Game.Hud.Indicators;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>The mail button. It opens the mailbox. In another player's city, it opens a new message to that player.</summary>
public sealed class MessagesButtonMediator : AbstractCityButtonsMediator
{
    [Wired] private readonly Button messageButton = null!;
    [Wired] private readonly IndicatorMediator indicator = null!;

    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly MessagesOpenCreateMessageWithRecipientCommand writeMessage = null!;
    [Inject] private readonly IVisitedPlayersCityDataProvider visitedCity = null!;

    public override int ZOrdering => 4500;

    protected override bool ShouldShowHud() => GameState == GameStateId.Visiting || IsCityAtRest;

    protected override void OnStart()
    {
        indicator.Init(IndicatorId.MESSAGES, IndicatorType.NUMBER);
        messageButton.Clicked += OnClick;
        base.OnStart();
    }

    private void OnClick()
    {
        if (GameState == GameStateId.City)
            openDialog.Execute(DialogConstants.MessagesWindow);
        else if (GameState != GameStateId.Visiting)
            ErrorTracking.RecordException("MessageButtonClickedInInvalidGameState", GameState.ToString());
        else if (visitedCity.GetVisitedCity()?.Player.Name is { } host)
            writeMessage.Execute(host);
    }
}
