/*
 * Carries no data, so its type alone tells handlers what is requested.
 */
namespace Tessary.Client.Core.Frame.Attribution;

public sealed class InitializeAttributionCommand : Command;
