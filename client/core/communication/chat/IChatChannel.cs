/*
 * Gives a channel's listeners a read-only view that exposes its name.
 */
namespace Tessary.Client.Core.Communication.Chat;

public interface IChatChannel
{
    string Name { get; }
}
