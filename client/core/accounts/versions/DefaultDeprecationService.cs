namespace Tessary.Client.Core.Accounts.Versions;

/// <summary>No desktop system is too old.</summary>
public sealed class DefaultDeprecationService : IOperatingSystemDeprecationService
{
    public bool IsDeprecated() => false;
}
