/*
 * Builds marketing samples: an interstitial with a filled screen, and a call to action without
 * scripted answers.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Shop.Marketing;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class CrmSamples
{
    /// <summary>
    /// The components are keyed by name, and the button has its own type with a caption where the
    /// others carry a value. The largest int as validTo puts the expiry as late as the field
    /// allows.
    /// </summary>
    [Sample]
    public static ICrmInterstitial Interstitial() => new CrmInterstitial(new Crm3InterstitialVO
    {
        targetId = "sample",
        displayPoints = ["login"],
        validTo = int.MaxValue,
        screen = new CrmScreenVO
        {
            id = "defaultScreen",
            components = new()
            {
                ["title"] = new CrmScreenKeyValueComponentVO { value = "The bazaar is in town" },
                ["resource"] = new CrmScreenKeyValueComponentVO { value = "premium" },
                ["badge"] = new CrmScreenKeyValueComponentVO { value = "new" },
                ["countdown"] = new CrmScreenKeyValueComponentVO { value = "24h_countdown" },
                ["button"] = new CrmScreenButtonComponentVO { caption = "Have a look" },
            },
        },
    });

    [Sample]
    public static ICrmCallToAction Call() => Actor.Of<ICrmCallToAction>().As<ICrmCallToAction>();
}
