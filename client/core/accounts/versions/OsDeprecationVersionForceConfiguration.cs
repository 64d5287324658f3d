namespace Tessary.Client.Core.Accounts.Versions;

/// <summary>The operating system is too old for the update that the market demands.</summary>
public sealed class OsDeprecationVersionForceConfiguration : OsDeprecationConfiguration;
