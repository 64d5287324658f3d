using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Phones.Social;

/// <summary>Settings for logins and registrations with an account of another service, such as Facebook.</summary>
internal static class SocialRequests
{
    public static readonly BaseBackendRequestSettings Settings = new(shouldShowLoadingBlocker: true);
}
