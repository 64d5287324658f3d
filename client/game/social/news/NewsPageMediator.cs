using System.Globalization;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Hud.Indicators;

namespace Tessary.Client.Game.Social.News;

public sealed class NewsPageMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Image picture = null!;
    [Wired] private readonly Text headline = null!, runningText = null!;
    [Wired] private readonly ButtonComponent linkButton = null!;
    [Wired] private readonly IndicatorMediator indicatorMediator = null!;

    [Inject] private readonly INewsThemeSpriteResolver themes = null!;
    [Inject] private readonly TrackNewsOpenCommand trackOpen = null!;
    [Inject] private readonly TrackNewsClickLinkCommand trackClickLink = null!;

    public void Setup(INewsConfig news, int index)
    {
        (headline.Text, runningText.Text) = (news.Title, news.Message);
        linkButton.Node.SetActive(news.ButtonText != "" && news.ButtonValue != "");
        linkButton.SetText(news.ButtonText);
        linkButton.OverwriteOnClickListener(() =>
        {
            Stage.Get<HostDevice>().OpenAddress(UrlValidator.ValidateUrl(news.ButtonValue));
            trackClickLink.Execute(news, index, indicatorMediator.IsShown());
        });
        picture.Sprite = themes.GetSpriteForTheme(news.Theme);
        picture.Node.SetActive(picture.Sprite is not null);
        indicatorMediator.Init(new IndicatorId(news.Id.ToString(CultureInfo.InvariantCulture)), IndicatorType.SYMBOL);
        trackOpen.Execute(news, index, indicatorMediator.IsShown());
    }
}
