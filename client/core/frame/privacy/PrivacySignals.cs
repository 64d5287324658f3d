/*
 * Carries no data, so listeners read the new values from the model.
 */
namespace Tessary.Client.Core.Frame.Privacy;

public sealed class PrivacyModelUpdatedSignal : Signal<PrivacyModelUpdatedSignal>;
