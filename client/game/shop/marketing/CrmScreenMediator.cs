/*
 * Matches the entries of a dynamic screen to the wired components by the name of the slot.
 * Components call back through AcceptInterstitialScreen when a button is clicked and through
 * CloseCrmScreen when a countdown ends.
 */
namespace Tessary.Client.Game.Shop.Marketing;

/// <summary>
/// A window with slots for texts, pictures and buttons from the server. Slots for which the server sends nothing stay hidden.
/// </summary>
public sealed class CrmScreenMediator : CrmInterstitialMediatorBase
{
    [Wired] private readonly Dictionary<string, CrmScreenComponentBase> crmScreenIdMapping = [];

    public void AcceptInterstitialScreen(InterstitialParamData param)
    {
        // Set first, so that the parameters of the clicked button are in place when
        // AcceptInterstitial runs.
        Param = param;
        AcceptInterstitial();
    }

    public void CloseCrmScreen() => Close();

    protected override void UpdateUIWithData(ICrmInterstitial interstitial)
    {
        base.UpdateUIWithData(interstitial);
        if (interstitial.DynamicCrmScreen is not { } screen)
        {
            ErrorTracking.RecordException(
                "CrmScreenOpenedWithoutData", "Tried to open a dynamic CRM screen while dynamicCrmScreen was null");
            Close();
            return;
        }

        // Has to come before the loop below, because SetData makes components visible again; in
        // the reverse order the filled slots would vanish.
        foreach (var component in crmScreenIdMapping.Values)
            component.Hide();
        foreach (var (id, data) in screen.Components)
        {
            if (crmScreenIdMapping.TryGetValue(id, out var component))
                component.SetData(data);
            else
                ErrorTracking.RecordException("CrmScreenIdMissing", $"could not find a place for id {id}");
        }
    }
}
