/*
 * Fills the panel over a city from its owner's data. UpdateInfo derives one ProvinceState and sets
 * the title, tooltip, banner, buttons and help timer from it and from the owner. While help is
 * unavailable, OnUpdate counts down and calls UpdateInfo again at zero, which makes help possible
 * without a new message from outside. The button actions are configured once and use whichever
 * owner is current.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.Buildings.Wonders.Help;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Social.Help;
using Tessary.Client.Game.Social.Mail;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Shows whose city this is. A click on the name opens buttons for visiting and helping the neighbour.</summary>
public sealed class WorldMapInfoCityView : Component
{
    [Wired] private readonly Button titleButton = null!;
    [Wired] private readonly Text titleButtonText = null!, titleText = null!, helpUnavailableTimerText = null!;
    [Wired] private readonly Node helpUnavailableContainer = null!;
    [Wired] private readonly WorldMapPlayerButtonsMediator playerButtons = null!;
    [Wired] private readonly GuildBannerMediator guildBanner = null!;
    [Wired] private readonly TextTooltip reason = null!;

    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly IFeatureModelDataProvider features = null!;
    [Inject] private readonly IAncientWondersDataProvider wonders = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IForeignPlayerGuildWindowOpener guildWindows = null!;
    [Inject] private readonly VisitCityCommand visitCity = null!;
    [Inject] private readonly ShowOtherPlayerNHBuildingsCommand showBuildingsToHelp = null!;
    [Inject] private readonly MessagesOpenCreateMessageWithRecipientCommand writeMessage = null!;
    [Inject] private readonly DisplayAWHelpOptionCommand showWondersToHelp = null!;

    private IProvincePlayerInformation owner = null!;
    private RemainingTime helpAgain = RemainingTime.ZERO;
    /// <summary>
    /// The second last written to the timer text. UpdateInfo sets it to -1 to have the text written
    /// anew.
    /// </summary>
    private int shownSeconds;

    /// <summary>
    /// Only CanGiveNH and WaitingForNH turn the name into a button; the other states show it as
    /// plain text.
    /// </summary>
    private enum ProvinceState
    {
        IsNotKnown,
        NHLocked,
        CanGiveNH,
        WaitingForNH,
        IsOwnCity,
    }

    public void UpdateInfo(IProvincePlayerInformation information)
    {
        owner = information;
        // The panel is pooled, so the buttons may still be open from the city it showed before.
        playerButtons.HideAtOnce();
        var state = GetProvinceState();
        var isButton = state is ProvinceState.CanGiveNH or ProvinceState.WaitingForNH;
        titleButton.Node.SetActive(isButton);
        titleText.Node.SetActive(!isButton);
        titleButtonText.Text = titleText.Text = owner.Player.Name ?? "";
        reason.Node.SetActive(state != ProvinceState.IsOwnCity);
        reason.SetParam(state == ProvinceState.NHLocked
            ? this._("Research further, and you can visit your neighbors.")
            : this._("Scout more provinces to get to know this neighbor."));
        if (BuildDefines.IsNewUIAutomationActive)
            titleButton.Node.Name = owner.Player.Name ?? "";
        guildBanner.Node.SetActive(owner.GuildInfo is not null);
        if (owner.GuildInfo is { } guild)
            guildBanner.SetGuildBanner(guild.Banner, settings);
        playerButtons.SetNhPossible(state == ProvinceState.CanGiveNH);
        // Two conditions must hold: the opener accepts this player and guild, and the player has
        // unlocked fellowships.
        playerButtons.SetGuildButtonActive(
            guildWindows.CanOpenOtherPlayerGuildWindow(owner.Player, owner.GuildInfo)
            && features.IsFeatureUnlocked(FeatureId.FELLOWSHIP));
        playerButtons.SetHasAncientWonder(owner.HasAncientWonder);
        helpUnavailableContainer.SetActive(state == ProvinceState.WaitingForNH);
        // The owner's RemainingTime is a plain number that does not run down by itself, so the
        // countdown needs this object.
        helpAgain = RemainingTime.CreateRemainingTimeFor(owner.RemainingTime);
        shownSeconds = -1;
    }

    protected override void OnStart() => titleButton.Clicked += playerButtons.Show;

    protected override void OnUpdate()
    {
        // The container is active only in the state WaitingForNH and so doubles as the switch for
        // the countdown.
        if (!helpUnavailableContainer.ActiveSelf || shownSeconds == helpAgain.GetRemainingWholeSeconds())
            return;
        shownSeconds = helpAgain.GetRemainingWholeSeconds();
        helpUnavailableTimerText.Text = TimeFormatting.GetRunningTimeDisplay(shownSeconds);
        if (shownSeconds > 0)
            return;
        // GetProvinceState reads this number, not the countdown. If it kept its starting value,
        // say 30, UpdateInfo would choose WaitingForNH again and start another 30 seconds. With 0,
        // a known neighbor's state becomes CanGiveNH.
        owner.RemainingTime = 0;
        UpdateInfo(owner);
    }

    /// <summary>
    /// The actions read the owner field when clicked, so they need no new setup in UpdateInfo.
    /// Whether there is an action for wonders is decided here, once, and null stands for none.
    /// </summary>
    [Inject]
    private void ConfigureButtons() => playerButtons.Configure(
        visit: () => visitCity.Execute(owner.Player),
        help: () => showBuildingsToHelp.Execute(owner.Player.Id),
        guild: () => guildWindows.OpenWindowForOtherPlayerClick(owner.Player, owner.GuildInfo),
        message: () => writeMessage.Execute(owner.Player.Name!),
        wonders: wonders.ShouldShowAncientWonderHelp() ? () => showWondersToHelp.Execute(owner.Player.Id) : null);

    /// <summary>
    /// The first test that holds decides. A player's own city is therefore never shown as locked,
    /// and a neighbor who is not known yet gets no timer, even with 60 seconds remaining.
    /// </summary>
    private ProvinceState GetProvinceState() =>
        owner.Player.Id == ownPlayer.Id ? ProvinceState.IsOwnCity
        : !features.IsFeatureUnlocked(FeatureId.NEIGHBOURHOOD) ? ProvinceState.NHLocked
        : !owner.IsKnown ? ProvinceState.IsNotKnown
        : owner.RemainingTime > 0 ? ProvinceState.WaitingForNH
        : ProvinceState.CanGiveNH;
}
