/*
 * Supplies a thank-you speech as sample content for the mentor window, built through
 * MentorWindowParameter.Saying.
 */
using Tessary.Client.Game.Quests.Mentor;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game.Quests;

internal static class MentorSamples
{
    [Sample]
    public static MentorWindowParameter Thanks() =>
        MentorWindowParameter.Saying("Thank you! From now on, your neighbours shall know you by the name Aldermoor!");
}
