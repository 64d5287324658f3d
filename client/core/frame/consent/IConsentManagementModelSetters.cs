/*
 * The write side of the consent state, separate from the data provider so that code which only
 * reads cannot change it.
 */
using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Core.Frame.Consent;

public interface IConsentManagementModelSetters
{
    void SetUserControllerId(string? id);

    void SetIsConsentManagementInitialized(bool initialized);

    void SetPendingVideoAd(IVideoAdContext? context);

    void SetHasConsent(bool consent);

    void SetCmpToken(string? token);

    void SetHasAttemptedInit();
}
