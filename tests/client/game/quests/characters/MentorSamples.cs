/*
 * Provides the mentor window's sample parameter, a short speech of thanks wrapped by
 * MentorWindowParameter.Saying.
 */
using Tessary.Client.Game.Quests.Characters;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class MentorSamples
{
    [Sample]
    public static MentorWindowParameter Thanks() =>
        MentorWindowParameter.Saying("Thank you! From now on, your neighbours shall know you by the name Aldermoor!");
}
