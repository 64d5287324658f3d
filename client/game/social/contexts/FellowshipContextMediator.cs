/*
 * Fills a fellowship's menu in two stages. Init shows what is known from the parameter, and calls
 * Fill directly if the fellowship's full data is already there. Otherwise it blocks the menu with
 * a spinner and requests the data, and the handler of ForeignGuildsUpdatedSignal calls Fill when
 * it arrives.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Social.Mail;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Contexts;

public sealed record FellowshipContextParameter(
    IGuildInfo GuildInfo, bool ShowAcquisitionButton, FellowshipContextTooltip FellowshipContextTooltip);

public sealed class FellowshipContextTooltip()
    : BaseTooltipWithParam<FellowshipContextParameter>(DialogConstants.FellowshipContextTooltip);

/// <summary>
/// A menu of actions for a fellowship. It opens immediately, and can be used when the fellowship's data has been loaded.
/// </summary>
public sealed class FellowshipContextMediator : TooltipContentWithParamMediator<FellowshipContextParameter>
{
    [Wired] private readonly ButtonComponent guildButton = null!, messageButton = null!, acquisitionButton = null!;
    [Wired] private readonly BlockingSpinner loadingBlocker = null!;
    [Wired] private readonly Text nameText = null!;
    [Wired] private readonly Sprite joinSprite = null!, applySprite = null!;

    [Inject] private readonly IForeignPlayerGuildWindowOpener guildWindows = null!;
    [Inject] private readonly MessagesOpenCreateMessageWithRecipientCommand writeMessage = null!;
    [Inject] private readonly ApplyToGuildCommand apply = null!;
    [Inject] private readonly LoadGuildCommand loadGuild = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly IForeignGuildsDataProvider foreignGuilds = null!;

    public override void Init(FellowshipContextParameter param)
    {
        base.Init(param);
        nameText.Text = param.GuildInfo.Name;
        // These two states are provisional: Fill decides again once the members are known.
        acquisitionButton.Node.SetActive(param.ShowAcquisitionButton);
        messageButton.Node.SetActive(writeMessage.IsBound);
        if (foreignGuilds.GetForeignGuild(param.GuildInfo.Id) is { } known)
        {
            Fill(known);
            return;
        }

        loadingBlocker.Show();
        loadGuild.Execute(param.GuildInfo);
    }

    [Inject]
    private void Initialize(ForeignGuildsUpdatedSignal updated) => Subscribe(updated, guild =>
    {
        // The signal may concern another fellowship, or come while Param is still null; in both
        // cases the ids differ and the menu stays as it is.
        if (guild.Id != Param?.GuildInfo.Id)
            return;
        loadingBlocker.Hide();
        Fill(guild);
    });

    /// <summary>
    /// Can run again for each update of the same fellowship, because Offer overwrites the click
    /// listener, so a click uses the latest data.
    /// </summary>
    private void Fill(IGuild guild)
    {
        var menu = Param.FellowshipContextTooltip;
        guildButton.Offer(true, () => guildWindows.OpenWindowForOtherPlayerClick(null, guild), menu);
        // The message goes to the ArchMage. The button is hidden if there is none or if the player
        // holds that role, so the empty name below is only a fallback.
        var archmage = guild.Members.Find(member => member.Role == GuildRole.ArchMage);
        messageButton.Offer(
            writeMessage.IsBound && archmage is not null && archmage.Id != ownPlayer.Id,
            () => writeMessage.Execute(archmage?.Name ?? ""), menu);
        acquisitionButton.Offer(Param.ShowAcquisitionButton, () => apply.Execute(guild, null), menu);
        // A null icon also marks a fellowship that cannot be entered. With Application the button
        // reads "Apply" and is active only if CanEnter agrees; with a value other than Join or
        // Application it is inactive whatever CanEnter says.
        var (text, icon) = guild.GuildAcquisition == GuildAcquisition.Join ? ("GUILDS|Join", joinSprite)
            : guild.GuildAcquisition == GuildAcquisition.Application ? ("GUILDS|Apply", applySprite)
            : ("GUILDS|Can't join", null);
        acquisitionButton.SetText(this._(text));
        acquisitionButton.SetIcon(icon);
        acquisitionButton.SetButtonActive(icon is not null && ownGuild.CanEnter(guild));
    }
}
