using Tessary.Client.Game.Model.Players;

namespace Tessary.Client.Game.Fellowships;

[Unbuilt]
public interface IForeignPlayerGuildWindowOpener
{
    bool CanOpenOtherPlayerGuildWindow(IBasePlayer player, IGuildInfo? guildInfo);

    /// <summary>Does nothing if <see cref="CanOpenOtherPlayerGuildWindow"/> says no.</summary>
    void OpenWindowForOtherPlayerClick(IBasePlayer player, IGuildInfo? guildInfo);
}
