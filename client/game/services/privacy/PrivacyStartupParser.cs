/*
 * Hands the privacy part of the startup data to the privacy model and the consent model. Without a
 * privacy record, neither model is touched.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Services.Consent;

namespace Tessary.Client.Game.Services.Privacy;

public sealed class PrivacyStartupParser(IPrivacyModelSetter privacy, IConsentManagementModelSetters consent) : IStartupParser
{
    private const string CMP_ID_DATA_KEY = "cmp_id";

    public void Parse(StartupVO startup)
    {
        if (startup.privacyVO is not { } record)
            return;
        privacy.SetPrivacyData(record);
        // If the map exists but lacks the key, the setter still runs, with the default value.
        if (record.cmpData is not null)
            consent.SetUserControllerId(record.cmpData.GetValueOrDefault(CMP_ID_DATA_KEY));
    }
}
