using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Fellowships.Trophies;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships.Foreign;

public sealed class ForeignGuildOverviewMediator : AbstractContent<IGuild>
{
    [Wired] private readonly GuildOverviewDataMediator overview = null!;
    [Wired] private readonly GuildBannerMediator banner = null!;
    [Wired] private readonly TrophyPanelMediator trophyPanel = null!;
    [Wired] private readonly ButtonComponent applyButton = null!;
    [Wired] private readonly BlockingSpinner spinner = null!;

    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly ApplyToGuildCommand apply = null!;

    private IGuild? shown;

    protected override void SetupUI()
    {
        applyButton.Node.SetActive(false);
        if (ParentMediator?.DialogData.DialogParams is not IGuildInfo info)
            return;
        banner.SetGuildBanner(info.Banner, settings);
        overview.UpdateGuildTitle(info);
    }

    protected override void UpdateUIWithData(IGuild data)
    {
        shown = data;
        banner.SetGuildBanner(data.Banner, settings);
        overview.UpdateGuildTexts(data);
        trophyPanel.UpdateTrophies(data);
        applyButton.Node.SetActive(ownGuild.CanEnter(data));
        applyButton.SetText(this._(data.GuildAcquisition == GuildAcquisition.Join ? "GUILDS|Join" : "GUILDS|Apply"));
        applyButton.OverwriteOnClickListener(() =>
        {
            spinner.Show();
            apply.Execute(data, new BaseRequestCallback(spinner.Hide, _ => spinner.Hide()));
        });
    }

    [Inject]
    private void Initialize(GuildApplicationReceivedSignal applicationReceived) => Subscribe(applicationReceived, guildId =>
    {
        if (guildId == shown?.Id)
            Close();
    });
}
