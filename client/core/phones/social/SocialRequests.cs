using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Phones.Social;

/// <summary>What the logins and registrations with an outside identity share.</summary>
internal static class SocialRequests
{
    public static readonly BaseBackendRequestSettings Settings = new(shouldShowLoadingBlocker: true);
}
