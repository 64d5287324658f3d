/*
 * Announces a new privacy record without carrying it, so subscribers read PrivacyModel.
 */
namespace Tessary.Client.Game.Services.Privacy;

public sealed class PrivacyModelUpdatedSignal : Signal<PrivacyModelUpdatedSignal>;
