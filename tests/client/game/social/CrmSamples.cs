/*
 * Provides a call to action without scripted answers for the social Crm interface.
 */
using Tessary.Client.Game.Social.Crm;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game.Social;

internal static class CrmSamples
{
    [Sample]
    public static ICrmCallToAction Call() => Actor.Of<ICrmCallToAction>().As<ICrmCallToAction>();
}
