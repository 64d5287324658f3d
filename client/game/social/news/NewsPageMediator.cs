/*
 * Shows one news item as a page of the news window. Setup fills in the texts, the picture and the
 * link button, starts the indicator for unread news and then reports the page as opened. A click
 * on the link opens its address outside the game and is reported too.
 */
using System.Globalization;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Hud.Indicators;

namespace Tessary.Client.Game.Social.News;

public sealed class NewsPageMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Image picture = null!;
    [Wired] private readonly Text headline = null!, runningText = null!;
    [Wired] private readonly ButtonComponent linkButton = null!;
    [Wired] private readonly IndicatorMediator indicatorMediator = null!;

    [Inject] private readonly INewsThemeSpriteResolver themes = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly TrackNewsOpenCommand trackOpen = null!;
    [Inject] private readonly TrackNewsClickLinkCommand trackClickLink = null!;

    public void Setup(INewsConfig news, int index)
    {
        headline.Text = news.Title;
        runningText.Text = news.Message;
        // Needs both a label and an address. NewsConfig turns null into an empty text, so this
        // comparison covers missing values.
        linkButton.Node.SetActive(news.ButtonText != "" && news.ButtonValue != "");
        linkButton.SetText(news.ButtonText);
        // The listener captures this call's news and index, so it must be replaced whenever the
        // page is set up for another item.
        linkButton.OverwriteOnClickListener(() =>
        {
            var address = UrlValidator.ValidateUrl(news.ButtonValue);
            ErrorTracking.Log($"NewsWindow opening Url: {address}");
            // If the address cannot be opened, a popup shows it to the player instead. The click
            // is reported in both cases.
            if (!Stage.Get<HostDevice>().OpenAddress(address))
                openDialog.Execute(DialogConstants.ConfirmationPopup, ConfirmationPopupParam
                    .Create(this._("No browser was found"), this._("You can read on here:") + "\n" + address)
                    .SetShowCancel(false));
            trackClickLink.Execute(news, index, indicatorMediator.IsShown());
        });
        picture.Sprite = themes.GetSpriteForTheme(news.Theme);
        picture.Node.SetActive(picture.Sprite is not null);
        // Must come before the report below, which takes from the indicator whether the news was
        // unread.
        indicatorMediator.Init(new IndicatorId(news.Id.ToString(CultureInfo.InvariantCulture)), IndicatorType.SYMBOL);
        trackOpen.Execute(news, index, indicatorMediator.IsShown());
    }
}
