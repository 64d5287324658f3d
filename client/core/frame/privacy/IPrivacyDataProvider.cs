/*
 * Gives read access to the privacy data that PrivacyModel holds.
 */
namespace Tessary.Client.Core.Frame.Privacy;

public interface IPrivacyDataProvider
{
    bool ShouldShowNewsletterSubscribeDialog { get; }

    bool HasEmailConfirmed { get; }

    bool IsPayer { get; }
}
