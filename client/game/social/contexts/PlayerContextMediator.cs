/*
 * Fills the menu of actions for one player. The flags in PlayerContextParam say what suits this
 * player, and Init combines them with unlocked features and bound commands. The private Offer then
 * turns each result into a hidden, greyed out or usable button, and hands the click to the shared
 * Offer extension, which also closes the menu.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Social.Mail;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.Social.Contexts;

public sealed record PlayerContextParam(
    IBasePlayer Player, IGuildInfo? GuildInfo, bool IsInGuild, bool CanBeVisited, bool CanBeInvited,
    PlayerContextInactiveStyle InActiveStyle, PlayerContextTooltip PlayerContextTooltip);

public sealed class PlayerContextTooltip() : BaseTooltipWithParam<PlayerContextParam>(DialogConstants.PlayerContextTooltip);

public sealed class PlayerContextMediator : TooltipContentWithParamMediator<PlayerContextParam>
{
    [Wired]
    private readonly ButtonComponent inviteButton = null!, guildButton = null!, visitingButton = null!,
        messageButton = null!;
    [Wired] private readonly Text nameText = null!;

    [Inject] private readonly IForeignPlayerGuildWindowOpener guildWindows = null!;
    [Inject] private readonly InvitePlayerToGuildCommand invite = null!;
    [Inject] private readonly VisitCityCommand visitCity = null!;
    [Inject] private readonly MessagesOpenCreateMessageWithRecipientCommand writeMessage = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly IFeatureModelDataProvider features = null!;

    public override void Init(PlayerContextParam param)
    {
        base.Init(param);
        var player = param.Player;
        nameText.Text = player.Name ?? "";
        // The private Offer reads Param, so base.Init has to receive the parameter before the
        // buttons are set up.
        Offer(
            guildButton, param.IsInGuild && features.IsFeatureUnlocked(FeatureId.FELLOWSHIP),
            () => guildWindows.OpenWindowForOtherPlayerClick(player, param.GuildInfo));
        Offer(inviteButton, param.CanBeInvited, () => invite.Execute(player));
        // Visiting needs all three: a player who can be visited, a handler for the command and the
        // unlocked feature.
        Offer(
            visitingButton, param.CanBeVisited && visitCity.IsBound && features.IsFeatureUnlocked(FeatureId.NEIGHBOURHOOD),
            () => visitCity.Execute(player));
        Offer(messageButton, player.Id != ownPlayer.Id && writeMessage.IsBound, () => writeMessage.Execute(player.Name ?? ""));
    }

    private void Offer(ButtonComponent button, bool applies, Action action)
    {
        // An action that does not apply keeps its button only in the Desaturate style. For
        // example, if CanBeInvited is false, Desaturate shows an inactive invite button, while
        // Hidden removes it.
        var isShown = applies || Param.InActiveStyle == PlayerContextInactiveStyle.Desaturate;
        button.Offer(isShown, action, Param.PlayerContextTooltip);
        button.SetButtonActive(applies);
    }
}
