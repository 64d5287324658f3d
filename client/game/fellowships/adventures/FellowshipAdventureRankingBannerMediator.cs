/*
 * Combines a banner that is drawn once with a rank that follows the overview. OnStart connects the
 * button, sets the banner and shows the first rank; after that, each overview signal calls
 * ShowRank again.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>Shows the fellowship's banner and rank, and a button that opens the ranking.</summary>
public sealed class FellowshipAdventureRankingBannerMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text rankText = null!;
    [Wired] private readonly GuildBannerMediator banner = null!;
    [Wired] private readonly Button openRankingButton = null!;

    [Inject] private readonly IFellowshipAdventureDataProvider adventure = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override void OnStart()
    {
        openRankingButton.Clicked += () => openDialog.Execute(DialogConstants.CurrentFellowshipAdventureRanking);
        // A player without a guild gets no banner, but the rank is still written below.
        if (ownGuild.GetUsersGuild() is { } guild)
            banner.SetGuildBanner(guild.Banner, settings);
        ShowRank();
    }

    [Inject]
    private void Listen(FellowshipAdventureOverviewUpdatedSignal overviewUpdated) => Subscribe(overviewUpdated, ShowRank);

    /// <summary>
    /// Ranks count from 1, so a value of 0 or less means that there is none: 7 is shown as "7" and
    /// 0 as "-".
    /// </summary>
    private void ShowRank() => rankText.Text = adventure.GuildRank > 0 ? adventure.GuildRank.ToString() : "-";
}
