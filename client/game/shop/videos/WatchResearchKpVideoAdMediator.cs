using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>
/// Offers knowledge points for watching a video. The window is opened with the id of the technology that gets the points.
/// </summary>
public sealed class WatchResearchKpVideoAdMediator : AbstractContent<string>
{
    [Wired] private readonly ButtonComponent watchButton = null!, closeButton = null!;
    [Wired] private readonly Text researchKpAmountText = null!;

    [Inject] private readonly IVideoAdDataProvider videoAds = null!;
    [Inject] private readonly VideoAdShowVideoAdCommand showVideoAd = null!;

    protected override void UpdateUIWithData(string techId)
    {
        closeButton.OverwriteOnClickListener(Close);
        watchButton.OverwriteOnClickListener(() =>
        {
            watchButton.DeactivateButton();
            showVideoAd.Execute(new ResearchKpVideoAdContext(techId));
            Close();
        });
        researchKpAmountText.Text = videoAds.GetRewardedResearchKpAmount().AsTimesFormattedAmount();
    }
}
