namespace Tessary.Client.Core.Accounts;

/// <summary>Resumes or stops all attribution tracking.</summary>
public sealed class SetAttributionTrackingEnabledCommand : Command<bool>;

/// <summary>Tells the server whether the player wants the newsletter.</summary>
public sealed class SetPlayerProfileEmailOptInCommand : Command<bool>;
