using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

/// <summary>Leads from another player to that player's fellowship or, if there is none, to where one comes from.</summary>
public interface IForeignPlayerGuildWindowOpener
{
    bool CanOpenOtherPlayerGuildWindow(IBasePlayer? player, IGuildInfo? guildInfo);

    /// <summary>Does nothing if <see cref="CanOpenOtherPlayerGuildWindow"/> says no.</summary>
    void OpenWindowForOtherPlayerClick(IBasePlayer? player, IGuildInfo? guildInfo);
}
