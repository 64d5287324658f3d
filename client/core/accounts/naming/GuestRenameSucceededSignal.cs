/*
 * Carries no value, so listeners learn only that it was fired.
 */
namespace Tessary.Client.Core.Accounts.Naming;

public sealed class GuestRenameSucceededSignal : Signal<GuestRenameSucceededSignal>;
