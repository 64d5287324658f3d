/*
 * Gives write access to PrivacyModel; only SetPrivacyData fires PrivacyModelUpdatedSignal.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Frame.Privacy;

public interface IPrivacyModelSetter
{
    void SetPrivacyData(PrivacyVO privacy);

    void SetShouldShowNewsletter(bool show);
}
