/*
 * Connects a button to the command that opens the reward preview, and adapts its caption and
 * evolution picture to the main reward type of the active event.
 */
namespace Tessary.Client.Game.Events.Teaser;

/// <summary>A button in an event's window. It opens a preview of the event's main reward.</summary>
public sealed class OpenGrandPrizeTeaserButton : Component
{
    [Wired] private readonly Button button = null!;
    [Wired] private readonly Image evolutionImage = null!;
    [Wired] private readonly Text buttonText = null!;

    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly OpenGrandPrizeTeaserCommand openTeaser = null!;

    protected override void OnStart()
    {
        button.RemoveAllListeners();
        button.Clicked += openTeaser.Execute;
        // The click action is already attached here, so without a config the button still runs the
        // command, and only the picture and caption stay as they were.
        if (currencyEvent.GetActiveEventConfig() is not { } config)
            return;
        var isEvolution = config.MainRewardType == CurrencyEventMainRewardType.Evolution;
        evolutionImage.Node.SetActive(isEvolution);
        buttonText.Text = isEvolution ? this._("Evolutions") : this._("JUNE_XX|Reward Preview");
    }
}
