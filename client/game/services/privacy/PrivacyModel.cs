/*
 * Holds the player's privacy data in memory, behind one interface for reading and one for writing.
 * SetPrivacyData swaps the whole record and then fires the update signal, so listeners already
 * read the new values. Invalidate returns to an empty record without a signal.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Game.Services.Privacy;

public interface IPrivacyDataProvider
{
    bool ShouldShowNewsletterSubscribeDialog { get; }

    bool HasEmailConfirmed { get; }

    bool IsPayer { get; }
}

public interface IPrivacyModelSetter
{
    void SetPrivacyData(PrivacyVO privacy);

    void SetShouldShowNewsletter(bool show);
}

public sealed class PrivacyModel(IAccountModelDataProvider account, PrivacyModelUpdatedSignal.Trigger updated)
    : InvalidatableModel, IPrivacyDataProvider, IPrivacyModelSetter
{
    private PrivacyVO data = new();

    /// <summary>
    /// A guest account hides the dialog even if the flag is set.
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
    /// Changes one flag in the current record and, unlike SetPrivacyData, fires no signal.
    /// </summary>
    public void SetShouldShowNewsletter(bool show) => data.newsletterWindow = show;

    public override void Invalidate() => data = new PrivacyVO();
}
