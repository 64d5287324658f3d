/*
 * Stores the player's privacy data and answers questions about it. SetPrivacyData replaces the
 * data before it fires the signal, so listeners read the new values.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Frame.Privacy;

public sealed class PrivacyModel(IAccountModelDataProvider account, PrivacyModelUpdatedSignal.Trigger updated)
    : InvalidatableModel, IPrivacyDataProvider, IPrivacyModelSetter
{
    private PrivacyVO data = new();

    /// <summary>
    /// Guests do not get the dialog, even if the flag is set.
    /// </summary>
    public bool ShouldShowNewsletterSubscribeDialog => data.newsletterWindow && !account.IsGuest();

    public bool HasEmailConfirmed => data.emailConfirmed;

    public bool IsPayer => data.isPayer;

    public void SetPrivacyData(PrivacyVO privacy)
    {
        data = privacy;
        updated.Fire();
    }

    /// <summary>
    /// Changes the flag without firing the signal, as does Invalidate.
    /// </summary>
    public void SetShouldShowNewsletter(bool show) => data.newsletterWindow = show;

    public override void Invalidate() => data = new PrivacyVO();
}
