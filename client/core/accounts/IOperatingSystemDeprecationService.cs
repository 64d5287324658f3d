namespace Tessary.Client.Core.Accounts;

public interface IOperatingSystemDeprecationService
{
    bool IsDeprecated();
}
