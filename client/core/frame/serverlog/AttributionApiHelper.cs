/*
 * Passes marketing events to the attribution service and to the analytics, and builds the user id
 * that the attribution service gets. The public event methods end in Send, which asks
 * AttributionLogTokensProvider for the event's token and sends nothing without one. Purchases are
 * the exception on the attribution side: Purchase reports them as revenue itself, and Send then
 * only adds the analytics event. AnalyticsEvent carries the name and the parameters to
 * EventTracking.
 */
using System.Globalization;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Phones.Attribution;

namespace Tessary.Client.Core.Frame.ServerLog;

/// <summary>
/// Sends marketing events to the analytics and to the attribution service, which finds out which advertisement has brought a
/// player. Does nothing on a platform without attribution.
/// </summary>
public sealed class AttributionApiHelper(AttributionService service, AttributionLogTokensProvider tokens)
{
    /// <summary>
    /// The invariant culture keeps the text the same whatever the device's language. Without a
    /// market the middle part is empty: user 42 becomes "brix__42".
    /// </summary>
    public static string GenerateUserId(Market? market, int userId) =>
        string.Create(CultureInfo.InvariantCulture, $"brix_{market?.Id}_{userId}");

    public void SetAttributionUserId(Market? market, int userId) => service.SetCustomUserId(GenerateUserId(market, userId));

    public void SendAttributionEvent(AttributionEventType type) => Send(type, [], []);

    public void SendAttributionEventWithCallbackParameter(AttributionEventType type, string key, string value) =>
        Send(type, new() { [key] = value }, []);

    public void SendAttributionEventWithUserParameter(AttributionEventType type, Market market, int userId)
    {
        // The id is set before the event goes out, so that the service already has it when the
        // event arrives. The same id also travels in the event as its "user" parameter.
        SetAttributionUserId(market, userId);
        SendAttributionEventWithCallbackParameter(type, "user", GenerateUserId(market, userId));
    }

    /// <summary>Reports a purchase to the attribution service as revenue, and to the analytics as an event.</summary>
    public void Purchase(double price, string currency)
    {
        // Revenue has to be reported here because Send leaves the attribution service out for
        // purchases. Without a token this step is skipped, and Send below finds no token either.
        if (tokens.GetToken(AttributionEventType.Purchase) is { } token)
            service.ReportRevenue(token.AnalyticsEventName, currency, price);
        Dictionary<string, object?> revenue = new() { ["value"] = price };
        // An empty currency is left out, so the analytics event then carries only the price.
        if (currency != "")
            revenue["currency"] = currency;
        Send(AttributionEventType.Purchase, [], revenue);
    }

    private void Send(
        AttributionEventType type, Dictionary<string, string> callbackParameters, Dictionary<string, object?> analyticsParameters)
    {
        if (tokens.GetToken(type) is { } token)
        {
            // Purchase has already reported the revenue, so sending the event as well would tell
            // the attribution service about one purchase twice.
            if (type != AttributionEventType.Purchase)
                service.SendEvent(token.AnalyticsEventName, callbackParameters);
            EventTracking.LogCustomEvent(new AnalyticsEvent(token.AnalyticsEventName, analyticsParameters));
        }
        else if (tokens.IsConfigured)
        {
            // Reached when the platform has an app token but no usable token for this event, which
            // points to a gap in the settings. Without an app token the event is dropped silently.
            ErrorTracking.RecordException("UnknownAdjustEvent", $"{type} was not defined for platform.");
        }
    }

    private sealed class AnalyticsEvent(string name, Dictionary<string, object?> parameters) : ICustomEventTracking
    {
        public string GetEventName() => name;

        public void FillEventTrackingAttributes(Dictionary<string, object?> attributes)
        {
            // Writes into the caller's dictionary; a key that is already there gets the new value.
            foreach (var (key, value) in parameters)
                attributes[key] = value;
        }
    }
}
