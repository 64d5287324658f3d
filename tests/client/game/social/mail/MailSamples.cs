/*
 * Supplies sample mail objects through methods marked Sample: a conversation played by an Actor,
 * and a post with an author and a text.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Social.Mail;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class MailSamples
{
    [Sample]
    public static IConversation Conversation() => Actor.Of<IConversation>().As<IConversation>();

    [Sample]
    public static IMessagePost Post() =>
        new MessagePost(1, new MessagePostVO { author = new BasePlayerVO { name = "Ann" }, post = "Hello!", created_at = "1" });
}
